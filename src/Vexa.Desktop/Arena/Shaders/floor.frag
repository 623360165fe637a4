in vec3 vPlace;
in vec2 vPicture;
in vec4 vGlow;

uniform sampler2D uDress;
uniform sampler2D uWood;
uniform sampler2D uReflection;
uniform vec2 uSize;
uniform float uHasReflection;
uniform vec3 uLines;

out vec4 color;

const vec2 lines = vec2(14.325, 7.62);
const float border = 2.3;
const float lineWidth = 0.055;
const float woodReach = 8.0;
const vec2 basket = vec2(12.724, 0.0);
const vec4 laneMarks = vec4(2.134, 2.438, 3.353, 4.267);   // from the end line

// How much of a pixel lies on a line whose middle is that far away.
float stroke(float distance, float pixel, float width) {
    return clamp((width * 0.5 - abs(distance)) / pixel + 0.5, 0.0, 1.0) * clamp(width / pixel, 0.0, 1.0);
}

float inside(float distance, float pixel) {
    return clamp(distance / pixel + 0.5, 0.0, 1.0);
}

float box(vec2 place, vec2 halfSize) {
    vec2 away = abs(place) - halfSize;
    return length(max(away, 0.0)) + min(max(away.x, away.y), 0.0);
}

// The rows of lamps, seen in the varnish as soft spots.
vec3 lampsInVarnish(vec3 way) {
    vec2 under = vPlace.xz + way.xz * 23.5 / max(way.y, 0.05);
    vec2 away = vec2(under.x - clamp(floor(under.x / 4.0 + 0.5) * 4.0, -22.0, 22.0), abs(under.y) - 10.5) * vec2(0.42, 0.36);
    return vec3(1.0, 0.95, 0.85) * exp(-dot(away, away)) * mix(0.30, 0.15, uDay);
}

void main() {
    vec2 place = vPlace.xz;
    vec2 corner = abs(place);   // both halves of the court are the same
    float pixel = max(length(dFdx(place)) + length(dFdy(place)), 0.0005) * 0.6;

    float wood = texture(uWood, place / woodReach).r;
    float panel = texture(uWood, place / (woodReach * 7.3) + 0.37).r;
    vec3 maple = mix(vec3(0.56, 0.285, 0.12), vec3(0.80, 0.60, 0.39), uDay);
    vec3 planks = maple * pow(wood * 0.75 + panel * 0.35, 2.4);
    float grain = pow(wood, 1.5);

    // Paint: the keys, the border, the disc in the middle.
    vec3 paint = uTeam * (0.55 + 0.25 * grain);
    float key = inside(-box(corner - vec2(lines.x - 2.895, 0.0), vec2(2.895, 2.44)), pixel);
    vec3 ground = mix(planks, paint, key * 0.93);
    float courtEdge = box(place, lines);
    ground = mix(ground, paint * 0.8, inside(courtEdge, pixel));
    ground = mix(ground, vec3(mix(0.022, 0.20, uDay)), inside(courtEdge - border, pixel));
    float middle = length(place);
    ground = mix(ground, paint, inside(2.95 - middle, pixel));

    float throwCircle = length(corner - vec2(lines.x - 5.79, 0.0)) - 1.83;
    float threes = corner.x > lines.x - 4.27 ? corner.y - 6.706 : length(corner - basket) - 7.24;
    float closeArc = corner.x > basket.x ? corner.y - 1.22 : length(corner - basket) - 1.22;
    float white = stroke(courtEdge, pixel, lineWidth);
    float within = step(courtEdge, 0.0);
    white = max(white, within * stroke(place.x, pixel, lineWidth) * step(2.95, middle));
    white = max(white, within * stroke(threes, pixel, lineWidth));
    white = max(white, within * stroke(box(corner - vec2(lines.x - 2.895, 0.0), vec2(2.895, 2.44)), pixel, lineWidth));
    // The half of the circle inside the key is dashed.
    vec2 throwPlace = corner - vec2(lines.x - 5.79, 0.0);
    float dash = step(0.5, fract(atan(throwPlace.y, throwPlace.x) * 13.0 / 6.2832 + 0.75));
    white = max(white, stroke(throwCircle, pixel, lineWidth) * max(step(throwPlace.x, 0.0), dash));
    vec4 marks = abs(vec4(lines.x - corner.x) - laneMarks);
    float mark = min(min(marks.x, marks.y), min(marks.z, marks.w));
    white = max(white, stroke(mark, pixel, lineWidth) * inside(0.1 - abs(corner.y - 2.54), pixel));
    white = max(white, stroke(closeArc, pixel, lineWidth) * step(corner.x, lines.x - 1.2));
    white = max(white, stroke(middle - 2.95, pixel, 0.11));
    ground = mix(ground, uLines, white * 0.9);

    vec4 sign = texture(uDress, vPicture);
    ground = mix(ground, linear(sign.rgb / max(sign.a, 0.001)) * (0.7 + 0.2 * grain), sign.a);

    vec3 toEye = normalize(uEye - vPlace);
    float pools = 0.86 + 0.14 * cos(place.x * 0.42) * cos(place.y * 0.4);
    float shadow = 1.0 - 0.55 * exp(-dot((corner - vec2(16.9, 0.0)) * vec2(0.9, 1.2), (corner - vec2(16.9, 0.0)) * vec2(0.9, 1.2)));
    vec3 result = ground * light(vPlace, vec3(0.0, 1.0, 0.0)) * pools * shadow;

    // Varnish: what stands around is mirrored, blurred, more at flat angles.
    float varnish = courtEdge < border ? 1.0 : 0.35;
    float flatness = pow(1.0 - toEye.y, 3.0);
    float amount = varnish * (0.06 + 0.5 * flatness);
    vec2 shift = (vec2(grain) - 0.5) * 0.006;
    vec3 mirrored = linear(textureLod(uReflection, gl_FragCoord.xy / uSize + shift, 1.6).rgb) * 0.6
        + linear(textureLod(uReflection, gl_FragCoord.xy / uSize, 3.2).rgb) * 0.6;
    result = mix(result, result * 0.9 + mirrored * 1.6, amount * uHasReflection);
    result += lampsInVarnish(reflect(-toEye, vec3(0.0, 1.0, 0.0))) * varnish * (0.5 + grain);
    color = vec4(shown(throughAir(result, vPlace)), 0.0);
}
