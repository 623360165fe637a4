namespace Vexa.Game.LifeSim;

/// <summary>One answer to a random event.</summary>
public class RandomEventChoice
{
    public string Text = "";

    /// <summary>What happens after the answer.</summary>
    public string Consequence = "";

    public List<RandomEventReward> ListRewards = [];

    /// <summary>Whether later events may refer to this answer.</summary>
    public bool ShouldSaveForLater;

    public List<string> ListTokensToSave = [];
    public string ChoiceId = "";
}
