in vec3 aPosition;

uniform mat4 uView;

out vec3 vAcross;   // aside, half the width there, along
out vec3 vPlace;

const float reach = 23.0;

// A beam of light hangs under each lamp and is turned toward the eye.
void main() {
    int vertex = gl_VertexID % 6;
    vec2 corner = vec2(vertex == 1 || vertex == 2 || vertex == 4 ? 1.0 : -1.0, vertex == 2 || vertex == 4 || vertex == 5 ? 1.0 : 0.0);
    vec3 aim = normalize(vec3(aPosition.x * 0.55, 0.0, aPosition.z * 0.15) - aPosition);
    vec3 place = aPosition + aim * reach * corner.y;
    vec3 side = normalize(cross(aim, uEye - place));
    float halfWidth = mix(0.5, 6.5, corner.y);
    place += side * corner.x * halfWidth;
    vAcross = vec3(corner.x * halfWidth, halfWidth, corner.y);
    vPlace = place;
    gl_Position = uView * vec4(place, 1.0);
}
