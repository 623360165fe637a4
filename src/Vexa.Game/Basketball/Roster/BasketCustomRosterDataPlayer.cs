namespace Vexa.Game.Basketball;

/// <summary>A player as the authors of rosters and draft classes describe him. The stored values may lie out of range; the getters do not.</summary>
[SavedRecord]
public class BasketCustomRosterDataPlayer
{
    private const int BestGrade = 7;
    private const int BestPotential = 5;
    private const int LeastDefense = 10;
    private const int BestDefense = 99;
    private const string DefaultName = "Name";
    private const int MostNameLength = 31;

    public string Id = RandomExtension.GenerateShortId();
    public string? Name;
    public int Position;
    public int Age;
    public int JerseyNumber;

    /// <summary>Web address of a portrait.</summary>
    public string? Avatar;

    public int Shooting;
    public int Shooting3;
    public int Rebounds;
    public int Passing;
    public int Defense;
    public int Potential;

    /// <summary>0 for none, else one above the player's level.</summary>
    public int CustomPlayerLevel;

    public static int ClampGrade(int grade) => Math.Clamp(grade, 0, BestGrade);

    /// <summary>Without what texts give a meaning of its own: whoever wrote the file may have typed anything.</summary>
    public string GetName()
    {
        string name = Strings.CleanInput(Name ?? "");
        return name.Length == 0 ? DefaultName : name[..Math.Min(name.Length, MostNameLength)];
    }

    public int GetPosition() => Math.Clamp(Position, BasketballPlayer.PositionPointGuard, BasketballPlayer.PositionCenter);

    public int GetShooting() => ClampGrade(Shooting);

    public int GetShooting3() => ClampGrade(Shooting3);

    public int GetRebounds() => ClampGrade(Rebounds);

    public int GetPassing() => ClampGrade(Passing);

    public int GetDefense() => Math.Clamp(Defense, LeastDefense, BestDefense);

    public int GetPotential() => Math.Clamp(Potential, 0, BestPotential);
}
