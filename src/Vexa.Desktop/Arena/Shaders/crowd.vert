in vec3 aPlace;
in vec4 aLook;
in vec4 aShirt;
in vec4 aSkin;
in vec4 aHair;
in vec4 aLight;

uniform mat4 uView;
uniform float uMirror;
uniform vec3 uFigure;   // width and height in metres, number of figures

const float photographer = 4.0;
const float flashEvery = 200.0;
const float flashTime = 0.12;

out vec2 vPicture;
out vec3 vShirt;
out vec3 vSkin;
out vec3 vHair;
out vec3 vPlace;
out vec3 vFlash;   // aside and up from the camera in metres, brightness

// Goes up and down between 0 and 1.
float wave(float turns) {
    return abs(fract(turns) * 2.0 - 1.0);
}

void main() {
    // Two triangles per person, from the corner's number alone.
    int vertex = gl_VertexID % 6;
    vec2 corner = vec2(vertex == 1 || vertex == 2 || vertex == 4 ? 1.0 : 0.0, vertex == 2 || vertex == 4 || vertex == 5 ? 1.0 : 0.0);
    float figure = floor(aLook.z * 255.0 + 0.5);
    float isPerson = step(0.5, figure);
    float chance = fract(dot(aPlace, vec3(0.731, 0.417, 0.593)));

    // Now and then somebody moves: at another time for everyone, more often for the lively.
    float isBusy = isPerson * step(0.93 - aLook.w * 0.4, wave(uTime * (0.03 + 0.03 * chance) + chance * 17.0));
    float moment = isBusy * step(0.5, wave(uTime * (1.5 + chance * 0.6) + chance * 7.0));
    float sway = isPerson * (wave(uTime * (0.1 + chance * 0.15) + chance * 11.0) - 0.5) * 0.04 * corner.y;

    // Seen from the front, from the side or from behind.
    vec2 toEye = normalize(uEye.xz - aPlace.xz);
    vec2 look = aLook.xy * 2.0 - 1.0;
    float facing = dot(look, toEye);
    float seen = facing > 0.73 ? 0.0 : facing > -0.67 ? 1.0 : 2.0;
    float isFlipped = seen == 1.0 ? step(0.0, look.x * toEye.y - look.y * toEye.x) : step(0.5, chance);
    vec2 within = vec2(abs(isFlipped - corner.x), 1.0 - corner.y);
    vPicture = (vec2(figure * 2.0 + moment, seen) + within) / vec2(uFigure.z * 2.0, 3.0);

    vec3 place = aPlace;
    float size = 0.93 + 0.14 * fract(chance * 7.3);
    place.xz += vec2(toEye.y, -toEye.x) * ((corner.x - 0.5) * uFigure.x * size + sway);
    place.y += corner.y * uFigure.y * size;

    vec3 lit = mixLight(aLight) * (0.55 + 0.45 * corner.y);
    vShirt = linear(aShirt.rgb) * mix(vec3(1.0), uTeam + 0.02, aShirt.a) * lit;
    vSkin = linear(aSkin.rgb) * lit;
    vHair = linear(aHair.rgb) * lit;
    vPlace = place;

    // Some take pictures, each with a flash every few minutes.
    float sinceFlash = fract(uTime / flashEvery + chance * 61.0) * flashEvery;
    float isFlashing = step(abs(figure - photographer), 0.5) * step(seen, 0.5) * step(sinceFlash, flashTime);
    vFlash = vec3((corner.x - 0.5) * uFigure.x, corner.y * uFigure.y - 1.05, isFlashing);

    // Nobody sits before the lens.
    gl_Position = distance(aPlace, uEye) < 4.0 ? vec4(0.0, 0.0, 2.0, 1.0) : uView * vec4(place.x, place.y * uMirror, place.z, 1.0);
}
