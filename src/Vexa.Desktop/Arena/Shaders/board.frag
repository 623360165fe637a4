in vec3 vPlace;
in vec2 vPicture;
in vec4 vGlow;

uniform sampler2D uDress;

out vec4 color;

void main() {
    vec3 toEye = uEye - vPlace;
    vec3 normal = normalize(cross(dFdx(vPlace), dFdy(vPlace)));
    normal *= dot(normal, toEye) < 0.0 ? -1.0 : 1.0;
    vec3 picture = linear(texture(uDress, vPicture + vec2(uTime * vGlow.y * 0.02, 0.0)).rgb);
    vec3 result = picture * mix(light(vPlace, normal), vec3(mix(1.7, 1.3, uDay)), vGlow.x);
    color = vec4(shown(throughAir(result, vPlace)), vGlow.x);
}
