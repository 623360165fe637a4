in vec3 vPlace;
in vec3 vNormal;
in vec4 vColor;
in vec4 vSurface;

out vec4 color;

void main() {
    vec3 toEye = normalize(uEye - vPlace);
    vec3 normal = normalize(vNormal);
    normal *= dot(normal, toEye) < 0.0 ? -1.0 : 1.0;
    vec3 paint = mix(linear(vColor.rgb), linear(vColor.rgb) * 0.5 + 0.34, uDay * (1.0 - vSurface.x));
    vec3 albedo = paint * mix(vec3(1.0), uTeam, vSurface.x);
    vec3 result = albedo * light(vPlace, normal) * vColor.a;

    float gloss = vSurface.z;
    vec3 mirrored = reflect(-toEye, normal);
    float lamps = pow(max(dot(mirrored, normalize(toLamps(vPlace))), 0.0), 40.0);
    float edge = pow(1.0 - max(dot(normal, toEye), 0.0), 4.0);
    vec3 shine = vec3(gloss * (lamps * 0.9 + edge * mix(0.08, 0.4, uDay)));

    result += albedo * vSurface.y * vColor.a * mix(3.2, 1.6, uDay);

    // What is opaque says in its alpha how much it shimmers.
    float opacity = vSurface.w;
    color = vec4(shown(throughAir(result, vPlace)) * opacity + sqrt(shine) * 0.5 * gloss, opacity < 1.0 ? opacity : vSurface.y);
}
