in vec2 vPicture;
in vec3 vShirt;
in vec3 vSkin;
in vec3 vHair;
in vec3 vPlace;
in vec3 vFlash;

uniform sampler2D uCrowd;

out vec4 color;

void main() {
    vec4 figure = texture(uCrowd, vPicture);
    float flash = vFlash.z * exp(-dot(vFlash.xy, vFlash.xy) * 30.0);
    if (figure.a + flash < 0.3) {
        discard;
    }

    vec3 weights = figure.rgb / max(figure.a, 0.001);
    vec3 result = vSkin * weights.r * weights.r + vShirt * weights.g * weights.g + vHair * weights.b * weights.b;
    color = vec4(shown(throughAir(result, vPlace)) * figure.a + flash, figure.a);
}
