namespace Vexa.Desktop.Widgets;

/// <summary>Offers the next level of a player's skill, of a coach or of a scout.</summary>
public sealed class PlayerTrainingDialog : TrainingPointsPopup
{
    public PlayerTrainingDialog(BasketballPlayer player, BasketballTeam team, BasketballPlayer.TrainingType type)
        : base(
            GetTitle(player.name),
            GetHint(player, type),
            player.GetNextTrainingLevelPrice(type),
            team,
            team.TrainingPoints >= player.GetNextTrainingLevelPrice(type),
            player.GetTrainingLevel(type))
    {
    }

    public PlayerTrainingDialog(MinorCoach minorCoach, BasketballTeam team)
        : this(minorCoach.Name, minorCoach.GetNextTrainingLevelPrice(), minorCoach.Level, team)
    {
    }

    public PlayerTrainingDialog(Scout scout, BasketballTeam team, ScoutingMetadata metadata)
        : this(scout.FirstName, scout.GetNextTrainingLevelPrice(metadata), scout.Level, team)
    {
    }

    private PlayerTrainingDialog(string name, int price, int level, BasketballTeam team)
        : base(GetTitle(name), TranslationService.Instance.GetString("training_use_for_player_coach", price, name), price, team, team.TrainingPoints >= price, level)
    {
    }

    /// <summary>What the next level costs and brings.</summary>
    internal static string GetHint(BasketballPlayer player, BasketballPlayer.TrainingType type) =>
        TranslationService.Instance.GetString("training_use_for_player", player.GetNextTrainingLevelPrice(type), player.name, GetSkill(type).LcFirst());

    internal static string GetSkill(BasketballPlayer.TrainingType type) => TranslationService.Instance.GetString(type switch
    {
        BasketballPlayer.TrainingType.Rebounds => "draft_rebounds",
        BasketballPlayer.TrainingType.Assists => "draft_passing",
        BasketballPlayer.TrainingType.Defense => "draft_defense",
        _ => "draft_shooting",
    });

    private static string GetTitle(string name) => TranslationService.Instance.GetString("training_title", name);
}
