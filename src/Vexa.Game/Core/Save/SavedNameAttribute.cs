using System.Reflection;

namespace Vexa.Game.Core;

/// <summary>
/// The name that a record or one of its members has in save files and exported careers, where it was stored under another name
/// than it bears now. Without it a renamed record makes careers unreadable, and a renamed member comes back empty. Whether a member's
/// name begins with a capital doesn't matter: older files have many small ones.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Enum | AttributeTargets.Struct | AttributeTargets.Field | AttributeTargets.Property, Inherited = false)]
public sealed class SavedNameAttribute(string name) : Attribute
{
    public string Name { get; } = name;

    /// <summary>A member's name as files of another time may have it: "age" for "Age".</summary>
    internal static string InOtherCase(string name) =>
        (char.IsUpper(name[0]) ? char.ToLowerInvariant(name[0]) : char.ToUpperInvariant(name[0])) + name[1..];

    /// <summary>The name in files. A nested type keeps that of the type around it: "Outer+Inner".</summary>
    internal static string Of(MemberInfo member)
    {
        string name = member.GetCustomAttribute<SavedNameAttribute>(inherit: false)?.Name ?? member.Name;
        return member is Type { DeclaringType: { } outer } ? $"{Of(outer)}+{name}" : name;
    }
}
