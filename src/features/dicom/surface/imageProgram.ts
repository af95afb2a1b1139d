import type { ExpoWebGLRenderingContext } from 'expo-gl';

/** What the toolkit's `texImage2D` takes besides bytes: a decoded picture in browsers, a file on phones. */
export type Texture = TexImageSource | { localUri: string };

export interface Drawing {
  /** Left, top, width and height of the visible part, in shares of the image. */
  crop: readonly [number, number, number, number];
  /** 1 leaves the image as it is. */
  brightness: number;
  contrast: number;
}

const VERTEX = `
attribute vec2 corner;
varying vec2 place;
void main() {
  place = corner;
  gl_Position = vec4(corner * 2.0 - 1.0, 0.0, 1.0);
}`;

// Places count from below, the visible part from above. What lies beside the image stays clear.
const FRAGMENT = `
precision highp float;
varying vec2 place;
uniform sampler2D image;
uniform vec4 crop;
uniform float brightness;
uniform float contrast;
void main() {
  vec2 source = vec2(place.x * crop.z + crop.x, (1.0 - place.y) * crop.w + crop.y);
  vec2 point = vec2(source.x, 1.0 - source.y);
  bool isInside = point.x >= 0.0 && point.x <= 1.0 && point.y >= 0.0 && point.y <= 1.0;
  vec4 color = isInside ? texture2D(image, point) : vec4(0.0);
  vec3 shown = clamp(0.5 + contrast * (color.rgb * brightness - 0.5), 0.0, 1.0);
  gl_FragColor = vec4(shown * color.a, color.a);
}`;

function createProgram(gl: ExpoWebGLRenderingContext) {
  const program = gl.createProgram();
  for (const [type, source] of [
    [gl.VERTEX_SHADER, VERTEX],
    [gl.FRAGMENT_SHADER, FRAGMENT],
  ] as const) {
    const shader = gl.createShader(type);
    if (!shader) throw new Error('The graphics context is lost');
    gl.shaderSource(shader, source);
    gl.compileShader(shader);
    gl.attachShader(program, shader);
  }
  gl.linkProgram(program);
  if (!gl.getProgramParameter(program, gl.LINK_STATUS)) throw new Error(gl.getProgramInfoLog(program) ?? 'No program');
  return program;
}

/** Draws an image into a graphics context. The image is handed over once; everything else is input of each drawing. */
export function createImageProgram(gl: ExpoWebGLRenderingContext) {
  const program = createProgram(gl);
  gl.useProgram(program);
  gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
  gl.bufferData(gl.ARRAY_BUFFER, new Float32Array([0, 0, 1, 0, 0, 1, 1, 1]), gl.STATIC_DRAW);
  const corner = gl.getAttribLocation(program, 'corner');
  gl.enableVertexAttribArray(corner);
  gl.vertexAttribPointer(corner, 2, gl.FLOAT, false, 0, 0);

  gl.bindTexture(gl.TEXTURE_2D, gl.createTexture());
  // Images have any size.
  gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_S, gl.CLAMP_TO_EDGE);
  gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_T, gl.CLAMP_TO_EDGE);
  gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, gl.LINEAR);
  gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MAG_FILTER, gl.LINEAR);
  gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, 1);

  const place = (name: string) => gl.getUniformLocation(program, name);
  const [crop, brightness, contrast] = [place('crop'), place('brightness'), place('contrast')];

  return {
    load: (texture: Texture) => {
      // Where the device refuses an image, the one before would go on to show in its place.
      gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, 1, 1, 0, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
      gl.texImage2D(gl.TEXTURE_2D, 0, gl.RGBA, gl.RGBA, gl.UNSIGNED_BYTE, texture as TexImageSource);
    },
    draw: (drawing: Drawing) => {
      gl.viewport(0, 0, gl.drawingBufferWidth, gl.drawingBufferHeight);
      gl.uniform4f(crop, ...drawing.crop);
      gl.uniform1f(brightness, drawing.brightness);
      gl.uniform1f(contrast, drawing.contrast);
      gl.clearColor(0, 0, 0, 0);
      gl.clear(gl.COLOR_BUFFER_BIT);
      gl.drawArrays(gl.TRIANGLE_STRIP, 0, 4);
      gl.endFrameEXP();
    },
  };
}
export type ImageProgram = ReturnType<typeof createImageProgram>;
