namespace Vexa.Game.Tests.Core;

[SavedRecord]
public enum SampleKind : byte
{
    None,
    Some = 200,
}

[SavedRecord]
public struct SamplePoint
{
    public int X;
    public string? Label;
    public List<SamplePoint>? Children;
}

[SavedRecord]
public abstract class SampleBase
{
    private int secret = 1;

    public int BaseSecret
    {
        get => secret;
        set => secret = value;
    }
}

[SavedRecord]
public sealed class SampleNode : SampleBase
{
    private int secret = 2;

    public SampleNode? Next;
    public object? Anything;
    public List<SampleNode> Friends = [];
    public readonly string Fixed = "fixed";

    [NotStored]
    public string? Passing { get; set; }

    public int OwnSecret
    {
        get => secret;
        set => secret = value;
    }

    public string Name { get; private set; } = "";

    public SampleNode Called(string name)
    {
        Name = name;
        return this;
    }
}

/// <summary>Nothing, under a name as long as that of a record with many members.</summary>
[SavedRecord]
public sealed class SampleEmptyShell;

/// <summary>Nothing, under a name as long as that of a record that brings whole teams.</summary>
[SavedRecord]
public sealed class SampleBareGame;

/// <summary>The same record before and after an update of the game; the names are of one length, so that a file can be relabelled.</summary>
[SavedRecord]
public sealed class SampleVersion1
{
    public int Kept = 1;
    public int Number = 3;
    public string Removed = "gone";
}

/// <inheritdoc cref="SampleVersion1"/>
[SavedRecord]
public sealed class SampleVersion2
{
    public int Kept = 10;
    public double Number = 30;
    public string Id = RandomExtension.GenerateId();
    public List<string> Added = ["default"];
}
