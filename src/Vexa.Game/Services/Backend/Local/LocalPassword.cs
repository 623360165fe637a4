/*
 * Hash draws a new salt for each password and stores it in front of the derived bytes; Matches
 * cuts the salt out again, derives anew and compares.
 */
using System.Security.Cryptography;

namespace Vexa.Game.Services;

/// <summary>Passwords as salted hashes: the salt, then the hash, in hexadecimal.</summary>
internal static class LocalPassword
{
    private const int SaltBytes = 16;
    private const int HashBytes = 32;
    /// <summary>
    /// Isn't stored with the hash, so another number here would make all earlier hashes fail to
    /// match.
    /// </summary>
    private const int Rounds = 210_000;

    public static string Hash(string password)
    {
        byte[] salt = RandomNumberGenerator.GetBytes(SaltBytes);
        return Convert.ToHexString([.. salt, .. Derive(password, salt)]);
    }

    public static bool Matches(string password, string stored)
    {
        // 16 and 32 bytes give 96 hexadecimal digits; another length can't be split into salt and
        // hash.
        if (stored.Length != (SaltBytes + HashBytes) * 2)
        {
            return false;
        }

        byte[] bytes = Convert.FromHexString(stored);
        return CryptographicOperations.FixedTimeEquals(Derive(password, bytes[..SaltBytes]), bytes.AsSpan(SaltBytes));
    }

    private static byte[] Derive(string password, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA256, HashBytes);
}
