in vec3 vAcross;
in vec3 vPlace;

out vec4 color;

void main() {
    float aside = vAcross.x / vAcross.y;
    float across = 1.0 - aside * aside;
    float along = pow(1.0 - vAcross.z, 1.6);
    float near = smoothstep(1.0, 9.0, length(uEye - vPlace));
    vec3 beam = (vec3(0.9, 0.95, 1.0) + uTeam) * across * across * along * near * mix(0.3, 0.05, uDay);
    color = vec4(beam, 0.0);
}
