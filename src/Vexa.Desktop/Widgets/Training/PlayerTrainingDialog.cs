/*
 * Fills the training points popup for a coach or a scout. Each public constructor takes name,
 * price and level from its own kind of person, and the private one turns them into texts and the
 * check whether the team can pay.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>Offers the next level of a coach or of a scout.</summary>
public sealed class PlayerTrainingDialog : TrainingPointsPopup
{
    public PlayerTrainingDialog(MinorCoach minorCoach, BasketballTeam team)
        : this(minorCoach, minorCoach.Name, minorCoach.GetNextTrainingLevelPrice(), minorCoach.Level, team)
    {
    }

    public PlayerTrainingDialog(Scout scout, BasketballTeam team, ScoutingMetadata metadata)
        : this(scout, scout.FirstName, scout.GetNextTrainingLevelPrice(metadata), scout.Level, team)
    {
    }

    /// <summary>
    /// Points equal to the price are enough. The level is passed on so that the popup shows it as
    /// stars.
    /// </summary>
    private PlayerTrainingDialog(INpc npc, string name, int price, int level, BasketballTeam team)
        : base(AvatarView.Cast(npc), GetTitle(name), TranslationService.Instance.GetString("training_use_for_player_coach", price, name), price, team, team.TrainingPoints >= price, level)
    {
    }

    private static string GetTitle(string name) => TranslationService.Instance.GetString("training_title", name);
}
