in vec2 vPicture;
in vec3 vShirt;
in vec3 vSkin;
in vec3 vHair;
in vec3 vPlace;

uniform sampler2D uCrowd;

out vec4 color;

void main() {
    vec4 figure = texture(uCrowd, vPicture);
    if (figure.a < 0.3) {
        discard;
    }

    vec3 weights = figure.rgb / figure.a;
    vec3 result = vSkin * weights.r * weights.r + vShirt * weights.g * weights.g + vHair * weights.b * weights.b;
    color = vec4(shown(throughAir(result, vPlace)) * figure.a, figure.a);
}
