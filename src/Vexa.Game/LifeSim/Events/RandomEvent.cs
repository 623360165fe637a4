using System.Text.Json.Serialization;

namespace Vexa.Game.LifeSim;

/// <summary>
/// Something that may happen to the coach, with the answers he can give. The record itself carries the current occurrence:
/// whom it is about and the words drawn for it.
/// </summary>
public class RandomEvent
{
    public string Id = RandomExtension.GenerateId();
    public string Title = "";
    public string Text = "";

    /// <summary>Happens once in a career at most.</summary>
    public bool IsUnique;

    public bool RequiresAPlayer;
    public bool RequiresABatter;
    public bool RequiresAPitcher;
    public bool RequiresAnAllStar;
    public bool RequiresANpc;
    public List<Npc.NpcTag> ListNpcConditionTags = [];
    public List<Npc.NpcTag> ListNpcInvertedConditionTags = [];

    /// <summary>Empty when anyone who works for the coach may be meant.</summary>
    public List<Npc.NpcType> ListPermittedNpcTypes = [];

    public bool IsRareEvent;
    public int RareEventProbability = 50;
    public List<RandomEventCondition> ListConditions = [];
    public List<RandomEventChoice> ListChoices = [];

    [JsonIgnore]
    public SportsPlayer? SelectedPlayer;

    [JsonIgnore]
    public SportsPlayer? SecondaryPlayer;

    [JsonIgnore]
    public INpc? SelectedNpc;

    [JsonIgnore]
    public Dictionary<string, string> MapTokensAndValues = [];

    /// <summary>One of the event's texts as this occurrence tells it.</summary>
    public string GetTransformedText(string text, Season season, SportsTeam coachTeam)
    {
        text = text
            .PutName("PLAYER2", SecondaryPlayer?.name.EscapeTags())
            .PutName("PLAYER", SelectedPlayer?.name.EscapeTags())
            .PutName("NPCFNAME", SelectedNpc?.GetFirstName().EscapeTags())
            .PutName("NPCNAME", SelectedNpc?.GetCompleteName().EscapeTags());
        foreach ((string token, string word) in MapTokensAndValues)
        {
            text = text.PutName(token, word.EscapeTags());
        }

        text = text.PutCoach("COACH", coachTeam);
        text = SelectedPlayer is { } player ? Career.Texts.ReplaceGenderTexts(text, player)
            : SelectedNpc is { } npc ? Career.Texts.ReplaceGenderTexts(text, npc)
            : text;
        return Career.Texts.ReplaceAllProceduralText(text, '|');
    }

    /// <summary>The same event, which nobody has lived through yet.</summary>
    internal RandomEvent Copy()
    {
        RandomEvent copy = (RandomEvent)MemberwiseClone();
        (copy.SelectedPlayer, copy.SecondaryPlayer, copy.SelectedNpc, copy.MapTokensAndValues) = (null, null, null, []);
        return copy;
    }

    /// <summary>What later events need to know of the choice, or nothing.</summary>
    public RandomEventSavedData? OnChoicePicked(int choiceIndex)
    {
        SelectedPlayer = null;
        RandomEventChoice choice = ListChoices[choiceIndex];
        return choice.ShouldSaveForLater
            ? new RandomEventSavedData
            {
                EventId = Id,
                ChoiceId = choice.ChoiceId,
                Tokens = MapTokensAndValues.Where(token => choice.ListTokensToSave.Contains(token.Key)).ToDictionary(),
            }
            : null;
    }
}
