namespace Vexa.Game.Online;

/// <summary>A player in a few numbers, as online modes and the log of moves carry him.</summary>
[SavedRecord]
public class MpVezoredPlayer
{
    public int Id;
    public string Name = "";
    public string? Avatar;
    public int Position;
    public int Level;
    public int Gender;

    /// <summary>The ratings run from 1 to 99.</summary>
    public int Shooting;

    public int Shooting3;
    public int Rebounds;
    public int Passing;
    public int Defense;
    public string? EventId;

    public string GetGenderQualifier() => NpcRules.Qualifier(IsFemale());

    public string GetGenderArticle() => NpcRules.Article(IsFemale());

    public string GetGenderOwning() => NpcRules.Owning(IsFemale());

    public bool IsFemale() => Gender == Npc.GENDER_FEMALE;

    public static BasketballPlayer CreatePlayerfromVezored(MpVezoredPlayer playerMeta)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(playerMeta.Name, playerMeta.Position, playerMeta.Level, 0);
        player.UpdateFromFranchisePlayer(playerMeta.Shooting, playerMeta.Shooting3, playerMeta.Rebounds, playerMeta.Passing, playerMeta.Defense);
        return player;
    }
}
