in vec2 vPlace;

uniform sampler2D uScene;
uniform float uBloom;

out vec4 color;

// The finished picture, with a shimmer around what shines and darker corners.
void main() {
    vec3 result = texture(uScene, vPlace).rgb;
    if (uBloom > 0.0) {
        vec3 around = vec3(0.0);
        for (int level = 3; level < 7; level++) {
            vec4 soft = textureLod(uScene, vPlace, float(level));
            around += soft.rgb * soft.a;
        }

        // Whatever is bright already takes less, and keeps its colour.
        result += around * uBloom * mix(0.2, 0.1, uDay) * (1.0 - result);
    }

    vec2 away = (vPlace - 0.5) * vec2(1.1, 0.9);
    result *= 1.0 - dot(away, away) * mix(0.55, 0.1, uDay);
    color = vec4(result, 1.0);
}
