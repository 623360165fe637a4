// Light of the arena. Colours are linear until shown() turns them into what the screen wants.
uniform vec3 uEye;
uniform vec3 uTeam;
uniform float uDay;   // 0: the evening of a match, 1: all lights on
uniform float uTime;

vec3 linear(vec3 color) {
    return color * color;
}

// What comes from the lamps in the evening and by day, from the bright wood, and from under the roof.
vec3 mixLight(vec4 sources) {
    vec3 evening = vec3(0.012, 0.016, 0.028) + vec3(2.3, 2.15, 1.9) * sources.x + vec3(0.42, 0.27, 0.15) * sources.z
        + (uTeam * 0.13 + 0.005) * sources.w;
    vec3 day = vec3(1.25, 1.30, 1.38) + vec3(1.3, 1.25, 1.18) * sources.y + vec3(0.35, 0.28, 0.2) * sources.z;
    return mix(evening, day, uDay);
}
