in vec3 aPosition;
in vec4 aNormal;
in vec4 aColor;
in vec4 aSurface;

uniform mat4 uView;
uniform float uMirror;

out vec3 vPlace;
out vec3 vNormal;
out vec4 vColor;
out vec4 vSurface;

void main() {
    vPlace = aPosition;
    vNormal = aNormal.xyz * 2.0 - 1.0;
    vColor = aColor;
    vSurface = aSurface;
    gl_Position = uView * vec4(aPosition.x, aPosition.y * uMirror, aPosition.z, 1.0);
}
