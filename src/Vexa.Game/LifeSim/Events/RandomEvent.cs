using System.Text.Json.Serialization;

namespace Vexa.Game.LifeSim;

/// <summary>
/// Something that may happen to the coach, with the answers he can give. The record itself carries the current occurrence:
/// whom it is about and the words drawn for it.
/// </summary>
public class RandomEvent
{
    public const string UniversityToken = "UNIVERSITY";
    public const string PlayerToken = "PLAYER";
    public const string Player2Token = "PLAYER2";
    public const string BandToken = "BAND";

    /// <summary>Somebody's last name.</summary>
    public const string NameToken = "NPC_RNAME";

    public const string NpcFirstName = "NPCFNAME";
    public const string NpcName = "NPCNAME";

    public string Id = RandomExtension.GenerateId();
    public string Title = "";
    public string Text = "";

    /// <summary>The drawn room in which it is told; empty for the locker room.</summary>
    public string Place = "";

    /// <summary>Happens once in a career at most.</summary>
    public bool IsUnique;

    /// <summary>Only an answer to another event leads here.</summary>
    public bool IsFollowUp;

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

    /// <summary>Another club that its texts may name.</summary>
    [JsonIgnore]
    public SportsTeam? OtherTeam;

    [JsonIgnore]
    public Dictionary<string, string> MapTokensAndValues = [];

    /// <summary>Whether it is about one of the coach's players.</summary>
    [JsonIgnore]
    public bool NeedsPlayer => RequiresAPlayer || RequiresAnAllStar;

    /// <summary>The record in the catalogue stays as it is, whatever happens this time.</summary>
    public RandomEvent BeginOccurrence()
    {
        RandomEvent occurrence = (RandomEvent)MemberwiseClone();
        occurrence.MapTokensAndValues = [];
        return occurrence;
    }

    /// <summary>Draws the names that the event's texts share. What an earlier event has named keeps its name.</summary>
    public void GenerateTokens(PlayerProfile playerProfile, BasketballSeason season, SportsTeam coachTeam)
    {
        Draw(UniversityToken, () => UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Sample() is { } university
            ? UniversityEngine.GetInstance().GetUniversityName(university, null)
            : null);
        Draw(NameToken, () => DataContainer.Instance.GetListLastNames().Sample());
        Draw(BandToken, () => Career.Texts.ProceduralTextMetadata.ListBands.GenerateText());
        OtherTeam = season.ListTeams.FindAll(team => team.Id != coachTeam.Id).Sample();

        foreach ((string token, string value) in FindPreviousAnswer(playerProfile)?.Tokens ?? [])
        {
            MapTokensAndValues[token] = value;
        }

        void Draw(string token, Func<string?> draw)
        {
            if (Text.Contains(token, StringComparison.Ordinal))
            {
                MapTokensAndValues[token] = draw() ?? "";
            }
        }
    }

    /// <summary>The remembered answer on which it follows, if any.</summary>
    public RandomEventSavedData? FindPreviousAnswer(PlayerProfile profile)
    {
        string? previousId = ListConditions.Find(condition => condition.Type == RandomEventCondition.ConditionType.PREVIOUS_EVENT)?.StringValue
            ?? profile.ListSavedEventsData.Find(saved => ListConditions.Exists(condition =>
                condition.Type == RandomEventCondition.ConditionType.PREVIOUS_CHOICE && condition.StringValue == saved.ChoiceId))?.EventId;
        return profile.ListSavedEventsData.Find(saved => saved.EventId == previousId);
    }

    /// <summary>One of the event's texts as this occurrence tells it.</summary>
    public string GetTransformedText(string text, SportsTeam coachTeam)
    {
        text = text
            .PutName(Player2Token, SecondaryPlayer?.Name.EscapeTags())
            .PutName(PlayerToken, SelectedPlayer?.Name.EscapeTags())
            .PutName(NpcFirstName, SelectedNpc?.GetFirstName().EscapeTags())
            .PutName(NpcName, SelectedNpc?.GetCompleteName().EscapeTags());
        if (OtherTeam is { } other)
        {
            text = text
                .PutTeam("the RANDOMTEAMCITY RANDOMTEAMNAME", other)
                .PutName("RANDOMTEAMCITY", other.CityOrName().EscapeTags())
                .PutName("RANDOMTEAMNAME", other.NameOrCity().EscapeTags());
        }

        foreach ((string token, string value) in MapTokensAndValues)
        {
            text = text.PutName(token, value.EscapeTags());
        }

        text = SelectedPlayer is not null ? Career.Texts.ReplaceGenderTexts(text, SelectedPlayer)
            : SelectedNpc is not null ? Career.Texts.ReplaceGenderTexts(text, SelectedNpc)
            : text;
        return Career.Texts.ReplaceAllProceduralText(text.PutCoach(BaseProceduralTextEngine.CoachToken, coachTeam), '|');
    }

    /// <summary>What later events need to know of the choice, or nothing.</summary>
    public RandomEventSavedData? OnChoicePicked(int choiceIndex)
    {
        if (SelectedPlayer is { } player)
        {
            MapTokensAndValues[PlayerToken] = player.Id;
        }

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
