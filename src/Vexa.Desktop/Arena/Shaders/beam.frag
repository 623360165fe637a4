in vec2 vAcross;
in vec3 vPlace;

out vec4 color;

void main() {
    float across = 1.0 - vAcross.x * vAcross.x;
    float along = pow(1.0 - vAcross.y, 1.6);
    float near = smoothstep(1.0, 9.0, length(uEye - vPlace));
    vec3 beam = (vec3(0.9, 0.95, 1.0) + uTeam) * across * across * along * near * mix(0.3, 0.05, uDay);
    color = vec4(beam, 0.0);
}
