// How light falls on a surface, and what lies between it and the screen.
const vec2 court = vec2(15.0, 8.2);
const float lampHeight = 23.0;

// The lamps over the court are one soft rectangle; little of their light reaches the upper rows.
vec3 toLamps(vec3 place) {
    return vec3(clamp(place.xz, -court, court), lampHeight).xzy - place;
}

vec3 light(vec3 place, vec3 normal) {
    vec2 outside = max(abs(place.xz) - court, 0.0);
    float away = dot(outside, outside);
    float lamps = max(dot(normal, normalize(toLamps(place))) * 0.9 + 0.1, 0.0);
    vec3 toCourt = vec3(clamp(place.xz, -court * 0.6, court * 0.6), -1.0).xzy - place;
    float shine = (dot(normal, normalize(toCourt)) * 0.5 + 0.5) / (1.0 + dot(toCourt, toCourt) * 0.006);
    return mixLight(vec4(lamps / (1.0 + away * 0.06), lamps / (1.0 + away * 0.002), shine, clamp((place.y - 5.0) / 19.0, 0.0, 1.0)));
}

vec3 throughAir(vec3 color, vec3 place) {
    float distance = length(place - uEye);
    vec3 evening = vec3(0.012, 0.016, 0.026) + uTeam * 0.012;
    vec3 day = vec3(1.35, 1.42, 1.55);
    return mix(mix(evening, day, uDay), color, exp(-distance * mix(0.009, 0.0035, uDay)));
}

// A little noise hides the steps between dark colours.
vec3 shown(vec3 color) {
    float noise = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715))));
    return sqrt(1.0 - exp(-color * 1.25)) + (noise - 0.5) / 255.0;
}
