in vec3 aPosition;
in vec2 aPicture;
in vec4 aGlow;

uniform mat4 uView;
uniform float uMirror;

out vec3 vPlace;
out vec2 vPicture;
out vec4 vGlow;

void main() {
    vPlace = aPosition;
    vPicture = aPicture;
    vGlow = aGlow;
    gl_Position = uView * vec4(aPosition.x, aPosition.y * uMirror, aPosition.z, 1.0);
}
