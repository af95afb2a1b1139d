/*
 * Turns the service's Chinese JSON answers into English for requests that prefer it. Of the two
 * tables, one holds phrases that are replaced wherever they occur in an answer's text, the other
 * words that count only when they are a whole value. Both exported handlers come from one wrapper,
 * which swaps the response's json method before the route runs, so routes go on answering in
 * Chinese and need no change. Stored data stays Chinese too, since only the outgoing text differs.
 * The tables can't simply be merged: 消化系統 is "Digestive" in the first and "Digestion" in the
 * second.
 */
import type { RequestHandler } from 'express';

/** What the service says in reports and risk assessments. People, clinics and forms keep their names. */
const ENGLISH: Record<string, string> = {
  // Groups, items and units of a checkup
  一般檢查: 'General',
  血糖: 'Blood sugar',
  血脂: 'Blood lipids',
  肝功能: 'Liver function',
  腎功能: 'Kidney function',
  血液檢查: 'Blood count',
  甲狀腺功能: 'Thyroid function',
  免疫與腫瘤標記: 'Immunity and tumour markers',
  尿液檢查: 'Urine',
  視力與聽力: 'Sight and hearing',
  影像檢查: 'Imaging',
  醫師總評: 'Physician’s summary',
  身高: 'Height',
  體重: 'Weight',
  身體質量指數: 'Body mass index',
  腰圍: 'Waist',
  體脂肪率: 'Body fat',
  收縮壓: 'Systolic pressure',
  舒張壓: 'Diastolic pressure',
  平均動脈壓: 'Mean arterial pressure',
  心率: 'Heart rate',
  血氧濃度: 'Oxygen saturation',
  脈搏: 'Pulse',
  飯前血糖: 'Fasting glucose',
  糖化血色素: 'HbA1c',
  空腹胰島素: 'Fasting insulin',
  總膽固醇: 'Total cholesterol',
  三酸甘油脂: 'Triglycerides',
  三酸甘油酯: 'Triglycerides',
  高密度膽固醇: 'HDL cholesterol',
  低密度膽固醇: 'LDL cholesterol',
  低密度脂蛋白膽固醇: 'LDL cholesterol',
  總膽固醇與高密度膽固醇比值: 'Total to HDL cholesterol',
  肝指數: 'Liver enzyme',
  丙麩胺轉移酶: 'Gamma-GT',
  鹼性磷酸酶: 'Alkaline phosphatase',
  總膽紅素: 'Total bilirubin',
  直接膽紅素: 'Direct bilirubin',
  白蛋白: 'Albumin',
  總蛋白: 'Total protein',
  尿素氮: 'Urea nitrogen',
  肌酸酐: 'Creatinine',
  腎絲球過濾率: 'Glomerular filtration rate',
  尿酸: 'Uric acid',
  白血球: 'White cells',
  紅血球: 'Red cells',
  血色素: 'Haemoglobin',
  血球容積比: 'Haematocrit',
  平均紅血球體積: 'Mean cell volume',
  平均紅血球血色素量: 'Mean cell haemoglobin',
  血小板: 'Platelets',
  甲狀腺刺激素: 'TSH',
  游離甲狀腺素: 'Free T4',
  高敏感度反應蛋白: 'hs-CRP',
  '高敏感度 C 反應蛋白': 'hs-CRP',
  'B 型肝炎表面抗原': 'Hepatitis B antigen',
  'B 型肝炎表面抗體': 'Hepatitis B antibody',
  甲型胎兒蛋白: 'Alpha-fetoprotein',
  癌胚抗原: 'CEA',
  '卵巢腫瘤標記 ': '',
  '維生素 D': 'Vitamin D',
  '免疫球蛋白 E': 'Immunoglobulin E',
  酸鹼值: 'pH',
  比重: 'Specific gravity',
  尿蛋白: 'Protein',
  尿糖: 'Glucose',
  尿潛血: 'Occult blood',
  右眼矯正視力: 'Right eye, corrected',
  左眼矯正視力: 'Left eye, corrected',
  右眼眼壓: 'Right eye pressure',
  左眼眼壓: 'Left eye pressure',
  聽力: 'Hearing',
  '胸部 X 光': 'Chest X-ray',
  腹部超音波: 'Abdominal ultrasound',
  乳房超音波: 'Breast ultrasound',
  靜態心電圖: 'Resting ECG',
  運動心電圖: 'Exercise ECG',
  '骨質密度 T 值': 'Bone density, T score',
  '骨密度 T 值': 'Bone density, T score',
  頸動脈超音波: 'Carotid ultrasound',
  肺功能: 'Lung function',
  總評: 'Summary',
  公分: 'cm',
  公斤: 'kg',
  '次/分': 'bpm',

  // Results in words, and what the service advises
  雙耳正常: 'Both ears normal',
  雙側肺野清晰無異常: 'Both lungs clear',
  未見明顯異常: 'Nothing abnormal',
  未見明顯異常請續追蹤: 'Nothing abnormal; please keep up the checks',
  兩側乳房未見明顯腫塊: 'No lumps',
  正常竇性心律: 'Sinus rhythm',
  正常: 'Normal',
  '輕度脂肪肝，建議半年後追蹤檢查': 'Steatosis, mild; check again in six months',
  'V4 至 V6 導程 ST 段下降，疑似心肌缺血': 'ST depression in V4 to V6, possibly ischaemia',
  '各項檢查大致正常，請維持良好的生活習慣。': 'Nearly everything is normal. Please keep up your good habits.',
  '血糖與血脂略高於標準值，請調整飲食與運動，並依建議時間複檢。其餘項目大致正常。':
    'Blood sugar and lipids are slightly high. Please adjust your diet, exercise more and have them checked again as advised. Nearly everything else is normal.',
  '請均衡飲食並規律運動，讓身體質量指數回到標準值。':
    'Eat a balanced diet and exercise regularly to bring your body mass index back into its range.',
  '飯前血糖略高於標準值。請減少含糖飲料與精緻澱粉，每週運動 150 分鐘，三個月後再次檢查。':
    'Your fasting glucose is slightly high. Cut down on sugary drinks and refined starch, exercise for 150 minutes a week, and have it checked again in three months.',
  '總膽固醇偏高。請少吃油炸與高脂肪食物，多吃蔬菜與全穀類，六個月後複檢。':
    'Your total cholesterol is high. Eat less fried and fatty food and more vegetables and whole grains, and have it checked again in six months.',
  '低密度膽固醇偏高，會增加血管硬化的機會。請調整飲食並規律運動，六個月後複檢。':
    'Your LDL cholesterol is high, which hardens the arteries. Adjust your diet, exercise regularly, and have it checked again in six months.',
  '血色素略低，可能是輕微貧血。請多吃含鐵的食物，三個月後複檢。':
    'Your haemoglobin is slightly low, possibly from mild anaemia. Eat more food rich in iron, and have it checked again in three months.',
  '輕度脂肪肝：請規律運動，避免飲酒，每年追蹤腹部超音波。':
    'Mild fatty liver: exercise regularly, avoid alcohol, and have an ultrasound every year.',

  // Organ systems and departments
  心血管系統: 'Cardiovascular',
  呼吸系統: 'Respiratory',
  消化系統: 'Digestive',
  肝膽系統: 'Liver and gallbladder',
  泌尿系統: 'Urinary',
  內分泌系統: 'Endocrine',
  血液系統: 'Blood',
  神經系統: 'Nervous',
  骨骼肌肉系統: 'Musculoskeletal',
  免疫系統: 'Immune',
  生殖系統: 'Reproductive',
  眼耳鼻喉: 'Eyes, ears, nose, throat',
  心臟內科: 'Cardiology',
  新陳代謝科: 'Endocrinology',
  家庭醫學科: 'Family medicine',
  胃腸肝膽科: 'Gastroenterology',
  肝膽腸胃科: 'Gastroenterology',
  神經內科: 'Neurology',
  過敏免疫風濕科: 'Allergy and rheumatology',
  腎臟內科: 'Nephrology',
  骨科: 'Orthopaedics',

  // Risks found in a checkup
  血壓嚴重偏高: 'Very high blood pressure',
  '監測期間收縮壓多次超過標準，請儘速至心臟內科就診。':
    'Your systolic pressure went over the limit several times. Please see a cardiologist as soon as you can.',
  心臟超音波: 'Echocardiogram',
  糖尿病前期: 'Prediabetes',
  '飯前血糖偏高，請控制體重，並於三個月內至新陳代謝科門診追蹤。':
    'Your fasting glucose is high. Watch your weight, and see an endocrinologist within three months.',
  口服葡萄糖耐量試驗: 'Oral glucose tolerance test',
  血脂偏高: 'High blood lipids',
  '請減少油炸與高脂肪食物，六個月後複檢。': 'Eat less fried and fatty food, and have them checked again in six months.',
  血脂肪檢查: 'Lipid panel',
  輕度脂肪肝: 'Mild fatty liver',
  '請維持規律運動，每年追蹤腹部超音波。': 'Keep up regular exercise, and have an ultrasound every year.',

  // The key report
  未來十年中風風險偏高: 'High risk of a stroke within ten years',
  未來十年中風風險為中度: 'Moderate risk of a stroke within ten years',
  肺功能良好: 'Good lung function',
  '疑似心肌缺血，請於一週內由心臟內科醫師判讀，期間請避免激烈運動':
    'Possibly ischaemia: have a cardiologist look at it within a week, and avoid hard exercise until then',
  過敏體質: 'Prone to allergies',
  五項指標中有三項異常: 'Three of five signs are abnormal',
  五項指標中有四項異常: 'Four of five signs are abnormal',
  資料不足: 'Not enough data',
  風險低: 'Low risk',
  腎功能良好: 'Good kidney function',
  骨密度正常: 'Normal bone density',
  '依您的作答與健檢數值，未來十年': 'From your answers and results, risk within ten years: ',
  十年: ': ',
  '風險為 ': ' ',
  風險為低度: ', low',
  風險為中度: ', moderate',
  風險為高度: ', high',
  風險問卷評估: ': risk from your answers',
  風險評估: ': risk assessment',
  '請<b>立即</b>就醫': 'see a doctor <b>at once</b>',

  中風: 'Stroke',
  '中風是腦部血管阻塞或破裂，使腦組織因缺氧而受損的疾病。高血壓與吸菸都會提高風險。':
    'In a stroke a blood vessel of the brain is blocked or bursts, and brain tissue is damaged for lack of oxygen. High blood pressure and smoking raise the risk.',
  '可能造成肢體無力、說話含糊或意識不清，嚴重時會危及生命。':
    'It may cause weak limbs, slurred speech or confusion, and can be fatal.',
  '收縮壓達 140 mmHg 以上，風險列為中度。': 'A systolic pressure of 140 mmHg or more counts as a moderate risk.',
  '請每天早晚各量一次血壓並記錄。減少鹽分攝取，每週運動 150 分鐘，戒菸並節制飲酒。':
    'Measure your blood pressure every morning and evening, and write it down. Eat less salt, exercise for 150 minutes a week, don’t smoke, and drink little.',
  '臉歪嘴斜、手腳無力或說話不清，': 'If your face droops, an arm or leg is weak or your speech is slurred, ',
  '父母或兄弟姊妹曾經中風，風險提高一級。': 'A stroke of a parent, brother or sister raises the risk by one level.',
  '請把家族病史告訴醫師。': 'Tell your doctor about illnesses in your family.',

  '包括鼻、咽喉、氣管與肺部的疾病，例如氣喘與慢性阻塞性肺病。':
    'Illnesses of nose, throat, windpipe and lungs, such as asthma and COPD.',
  '長期咳嗽、容易喘，會影響睡眠與運動。': 'A lasting cough and short breath disturb sleep and exercise.',
  '肺功能 FEV1/FVC 在 70 % 以上，風險列為低度。': 'An FEV1/FVC of 70 % or more counts as a low risk.',
  '目前肺功能良好。空氣品質不佳時，外出請戴口罩。': 'Your lungs work well. Wear a mask outside when the air is bad.',
  肺功能檢查: 'Lung function test',

  急性冠心症: 'Acute coronary syndrome',
  '供應心臟血液的冠狀動脈突然狹窄或阻塞，包括不穩定型心絞痛與心肌梗塞。':
    'The arteries that supply the heart suddenly narrow or close, as in unstable angina and heart attacks.',
  '心肌缺血超過數分鐘就會壞死，可能造成心臟衰竭或猝死。':
    'Without blood the heart muscle dies within minutes, which may lead to heart failure or sudden death.',
  '運動心電圖出現缺血變化，風險列為最高級。': 'Signs of ischaemia in the exercise ECG count as the highest risk.',
  '您的運動心電圖需要儘快由醫師判讀，請在一週內回診。':
    'A doctor has to look at your exercise ECG soon. Please come back within a week.',
  '胸口悶痛超過 10 分鐘、冒冷汗或痛到左手臂，':
    'If your chest hurts for more than 10 minutes, you break into a cold sweat or the pain reaches your left arm, ',
  '，不要自行開車。': ', and don’t drive yourself.',
  冠狀動脈電腦斷層: 'Coronary CT',

  肝臟疾病: 'Liver disease',
  '包括脂肪肝、病毒性肝炎與肝硬化。': 'Fatty liver, viral hepatitis and cirrhosis among others.',
  '肝臟沒有痛覺神經，早期多半沒有症狀。': 'The liver feels no pain, so early stages often go unnoticed.',
  '超音波有輕度脂肪肝，肝功能 GPT < 40 U/L，風險列為低度。':
    'Mild fatty liver in the ultrasound with a GPT < 40 U/L counts as a low risk.',
  '請維持規律運動，每年追蹤一次：': 'Keep up regular exercise, and have these checked every year:',
  'GOT 與 GPT': 'GOT and GPT',
  '腹部超音波 & GPT < 40 U/L 持續追蹤': 'Abdominal ultrasound & GPT < 40 U/L, every year',

  過敏: 'Allergy',
  '免疫系統對灰塵、花粉或食物等原本無害的東西反應過度。':
    'The immune system overreacts to harmless things such as dust, pollen or food.',
  '打噴嚏、皮膚發癢或起疹子；嚴重時會呼吸困難。': 'Sneezing, itching or a rash; in severe cases it is hard to breathe.',
  '免疫球蛋白 E 高於標準，風險列為中度。': 'An immunoglobulin E over its range counts as a moderate risk.',
  '寢具請每週以 55 度以上熱水清洗，臥室濕度保持在 50 % 左右。':
    'Wash bedding every week at 55 °C or more, and keep the bedroom at about 50 % humidity.',
  過敏原檢測: 'Allergen test',

  代謝症候群: 'Metabolic syndrome',
  '腰圍、血壓、血糖與血脂中有三項以上異常。':
    'Three or more of waist, blood pressure, blood sugar and lipids are abnormal.',
  '罹患糖尿病的機率是一般人的六倍，心臟病與中風的機率也會提高。':
    'Diabetes is six times as likely as for others; heart disease and strokes are more likely, too.',
  '收縮壓高於 130 mmHg。': 'Systolic pressure over 130 mmHg.',
  '每天鹽分不超過 6 公克。': 'No more than 6 g of salt a day.',
  '飯前血糖高於 100 mg/dL。': 'Fasting glucose over 100 mg/dL.',
  '少喝含糖飲料，以全穀類取代白飯。': 'Drink less sugar, and have whole grains instead of white rice.',
  '三酸甘油酯高於 150 mg/dL。': 'Triglycerides over 150 mg/dL.',
  '每週至少運動五天，每次 30 分鐘。': 'Exercise for 30 minutes on at least five days a week.',

  腎衰竭: 'Kidney failure',
  '腎臟無法排出體內的廢物與多餘水分。': 'The kidneys can no longer rid the body of waste and water.',
  '水腫、疲倦、食慾不振，末期需要透析。': 'Swelling, tiredness and loss of appetite; in the end dialysis.',
  '腎絲球過濾率在 60 以上，風險列為低度。': 'A filtration rate of 60 or more counts as a low risk.',
  '請勿自行長期服用止痛藥，每天喝足 1,500 毫升的水。':
    'Don’t take painkillers for long without a doctor, and drink 1,500 ml of water a day.',
  尿液白蛋白: 'Urine albumin',

  骨骼疾病: 'Bone disease',
  '包括骨質疏鬆與退化性關節炎。': 'Osteoporosis and osteoarthritis among others.',
  '骨頭變得脆弱，輕輕一跌就可能骨折。': 'Bones grow brittle, and a light fall may break them.',
  '骨密度 T 值高於 -1.0，風險列為低度。': 'A T score over -1.0 counts as a low risk.',
  '每天曬太陽 15 分鐘，並攝取足夠的鈣質。': 'Get 15 minutes of sunshine a day and enough calcium.',
  骨密度檢查: 'Bone density test',

  '。': '.',
};

// Of two phrases that begin alike the longer one counts.
const PHRASES = new RegExp(
  Object.keys(ENGLISH)
    .sort((one, other) => other.length - one.length)
    .map((phrase) => phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('|'),
  'g',
);

/** Choices and states, which stand alone. */
const WORDS: Record<string, string> = {
  // The diary
  心情: 'Mood',
  開心: 'Happy',
  普通: 'Fine',
  難過: 'Sad',
  習慣: 'Habits',
  作息正常: 'Routine',
  健康飲食: 'Eating well',
  排便順暢: 'Good bowels',
  運動: 'Exercise',
  多喝水: 'Water',
  症狀: 'Symptoms',
  感冒: 'Cold',
  咳嗽: 'Cough',
  有痰: 'Phlegm',
  鼻塞: 'Stuffy nose',
  打噴嚏: 'Sneezing',
  流鼻水: 'Runny nose',
  發燒: 'Fever',
  發抖: 'Shivering',
  冒冷汗: 'Cold sweat',
  頭部: 'Head',
  頭暈: 'Dizziness',
  頭痛: 'Headache',
  牙痛: 'Toothache',
  眼睛不適: 'Sore eyes',
  耳鳴: 'Tinnitus',
  肌肉骨骼: 'Muscles and bones',
  頸部痠痛: 'Stiff neck',
  肩膀痠痛: 'Shoulders',
  上背痛: 'Upper back',
  下背痛: 'Lower back',
  腰痛: 'Waist',
  背痛: 'Backache',
  全身痠痛: 'Body aches',
  胸部與四肢: 'Chest and limbs',
  胸悶: 'Tight chest',
  胸痛: 'Chest pain',
  抽筋: 'Cramp',
  水腫: 'Swelling',
  心悸: 'Palpitation',
  手腳冰冷: 'Cold hands',
  經痛: 'Period pain',
  消化系統: 'Digestion',
  打嗝: 'Hiccups',
  胃酸逆流: 'Acid reflux',
  噁心: 'Nausea',
  脹氣: 'Bloating',
  腹痛: 'Belly ache',
  腹瀉: 'Diarrhoea',
  便祕: 'Constipated',
  放屁: 'Wind',
  食慾不振: 'No appetite',
  火燒心: 'Heartburn',
  皮膚: 'Skin',
  搔癢: 'Itching',
  起疹子: 'Rash',
  水泡: 'Blisters',
  泌尿系統: 'Bladder',
  排尿困難: 'Dysuria',
  頻尿: 'Frequency',
  血尿: 'Haematuria',
  身心狀態: 'Mind',
  失眠: 'Sleepless',
  多夢: 'Dreams',
  倦怠: 'Burnout',
  憂鬱: 'Depressed',
  煩躁: 'Irritable',
  緊張: 'Tense',
  日記: 'Diary',

  // Family and others
  父親: 'Father',
  母親: 'Mother',
  配偶: 'Spouse',
  子女: 'Child',
  兄弟姊妹: 'Brother or sister',
  家人: 'Family',
  朋友: 'Friend',
  同事: 'Colleague',

  // What has become of a booking
  未送出: 'Not sent',
  待確認: 'To be confirmed',
  已確認: 'Confirmed',
  已完成: 'Completed',
  已拒絕: 'Refused',
  已取消: 'Cancelled',
  未報到: 'Missed',
  已預約: 'Booked',
  申請中: 'Applied',
  取消: 'Cancelled',
  已核准: 'Approved',
  '已拒絕(候補)': 'Refused (waiting list)',
  邀請中: 'Invited',
  接受邀請: 'Accepted',
  拒絕邀請: 'Declined',
  已報到: 'Attended',

  // Why nobody can sign up for an activity
  已報名: 'Registered',
  報名已截止: 'Registration closed',
  活動已取消: 'This event has been cancelled.',
  名額已滿: 'No places left',
  已額滿: 'Full',
};

/** What people have written themselves stays as it is. */
const translate = (key: string, value: unknown) =>
  typeof value === 'string' && !key.endsWith('Memo') ? (WORDS[value] ?? value) : value;

/** Answers in English where the app runs in it. */
const speak =
  (write: (body: unknown) => string): RequestHandler =>
  (request, response, next) => {
    // Express picks whichever of the two languages the Accept-Language header ranks higher.
    // "en-US,en;q=0.9,zh;q=0.8" gives "en" and the answer is translated; "zh-TW,zh;q=0.9,en;q=0.8"
    // gives "zh" and it is left alone. The order of the arguments matters: without the header both
    // fit equally well, and the first one named, "zh", wins, so clients that state no preference
    // get the Chinese text. A header that accepts neither, such as "fr", gives false, which isn't
    // "en" either, and again nothing is translated. English is thus chosen only where it is asked
    // for and comes before Chinese.
    if (request.acceptsLanguages('zh', 'en') === 'en') {
      // Replaces the method on this one response, so other requests aren't touched. The route
      // calls json with its body as usual; the body goes through the writer, which returns
      // finished JSON text. That text has to leave through send, because Express's own json would
      // serialise the string once more and put it in quotes. The type is set first, since send
      // labels a plain string as HTML otherwise. A status set by the route stays, and the response
      // is returned for chaining. Answers made with send or sendFile, such as questionnaire pages,
      // don't pass through here and keep their language.
      response.json = (body) => response.type('json').send(write(body));
    }
    // Runs for both languages: this handler only prepares the response and never answers by
    // itself. It has to come after the swap, because a route may call json before next returns and
    // would then still find Express's own method. For the same reason the handler must be mounted
    // ahead of the routes it is meant for. If both exported handlers run for one request, they
    // don't add up: each assigns its own json without calling the earlier one, so the later of the
    // two decides alone, and its table is the only one used.
    next();
  };

/**
 * Works on the serialised text, so phrases are also found inside longer sentences and in property
 * names. "依您的作答與健檢數值，未來十年中風風險為中度。" is matched in four pieces and becomes "From your answers and
 * results, risk within ten years: Stroke, moderate." Matching goes from left to right and doesn't
 * look again at what it has put in. New entries must hold no straight double quote, backslash or
 * line break in their English, or the result is no longer valid JSON; the apostrophes and quotes
 * in the table are typographic or single. A phrase must also be specific enough to be replaced
 * anywhere, even in names.
 */
export const speakEnglish = speak((body) => JSON.stringify(body).replace(PHRASES, (found) => ENGLISH[found] ?? found));
/**
 * Here the table is consulted while the body is serialised: stringify hands every property and
 * array item to the replacer, which swaps a string only if all of it is a known word. 運動 as a
 * value becomes "Exercise", but a sentence that contains it stays Chinese, which is why such short
 * words belong in this table and not among the phrases. Objects and numbers pass through, and
 * unknown strings come out unchanged. The exception for what people wrote goes by the end of the
 * property's own name and minds capitals: "dayMemo" is spared, "memo" is not, nor are items of an
 * array, whose keys are indexes.
 */
export const chooseInEnglish = speak((body) => JSON.stringify(body, translate));
