/*
 * Turns a catalogue event into an occurrence ready to be told, or into null. Prepare works on a
 * copy: it chooses a player or a member of staff, rolls for rare events, then draws the words for
 * the placeholders. Words saved with an earlier event are written last, so that they replace newly
 * drawn ones. The helpers hand their words on through the occurrence's MapTokensAndValues.
 */
using static Vexa.Game.LifeSim.RandomEventCondition;

namespace Vexa.Game.LifeSim;

/// <summary>Gives an event of a catalogue its people and its words.</summary>
internal static class EventCasting
{
    private const string UniversityToken = "UNIVERSITY";
    private const string BandToken = "BAND";
    private const string NameToken = "NPC_RNAME";
    private const string OtherCityToken = "RANDOMTEAMCITY";
    private const string OtherTeamToken = "RANDOMTEAMNAME";

    /// <summary>An occurrence of its own, which leaves the catalogue as it is; nothing when nobody fits it.</summary>
    public static RandomEvent? Prepare(RandomEvent happening, PlayerProfile player, Season season, SportsTeam coachTeam)
    {
        RandomEvent occurrence = happening.Copy();
        if (occurrence.RequiresAPlayer)
        {
            occurrence.SelectedPlayer = ChoosePlayer(occurrence, coachTeam);
        }
        else if (occurrence.RequiresANpc)
        {
            occurrence.SelectedNpc = ChooseNpc(occurrence);
        }

        // An event that asks for nobody counts as cast. One that requires staff and gets null from
        // ChooseNpc doesn't, and Prepare gives null.
        bool isCast = !occurrence.RequiresAPlayer && !occurrence.RequiresANpc || occurrence.SelectedPlayer is not null || occurrence.SelectedNpc is not null;
        // The roll is made only for a rare event that is cast; with a probability of 50, a roll of
        // 50 lets it happen and 51 doesn't.
        if (!isCast || occurrence.IsRareEvent && RandomExtension.RollD100() > occurrence.RareEventProbability)
        {
            return null;
        }

        DrawWords(occurrence, season, coachTeam);
        RememberWords(occurrence, player);
        return occurrence;
    }

    /// <summary>Where only an all-star will do and there is none, the first starter has to.</summary>
    private static SportsPlayer? ChoosePlayer(RandomEvent happening, SportsTeam team)
    {
        RandomEventCondition? personality = happening.ListConditions.Find(condition => condition.Type == ConditionType.PERSONALITY);
        RandomEventCondition? trait = happening.ListConditions.Find(condition => condition.Type == ConditionType.TRAIT);
        List<SportsPlayer> everybody = [.. team.GetListAllPlayers()];
        // The fallback is for events without a personality or trait condition; with either, no
        // match gives null, and so does an empty team.
        return everybody
                .FindAll(player => (!happening.RequiresAnAllStar || player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
                    && (personality is null || player.personality == personality.Value)
                    && (trait is null || WillEngine.GetInstance().HasPlayerTrait(player, trait.StringValue)))
                .Sample()
            ?? (personality is null && trait is null ? everybody.FirstOrDefault() : null);
    }

    /// <summary>
    /// The permitted types narrow the draw, an empty list permitting all; the tags are then tested
    /// on the one person drawn, and null comes back if he fails them.
    /// </summary>
    private static INpc? ChooseNpc(RandomEvent happening) =>
        ClubStaff.List().Where(person => happening.ListPermittedNpcTypes.Count == 0 || happening.ListPermittedNpcTypes.Contains(person.GetNpcType())).ToList().Sample() is { } chosen
        && happening.ListNpcConditionTags.TrueForAll(chosen.HasTag)
        && !happening.ListNpcInvertedConditionTags.Exists(chosen.HasTag)
            ? chosen
            : null;

    /// <summary>Drawn once, so that question and answer speak of the same.</summary>
    private static void DrawWords(RandomEvent happening, Season season, SportsTeam coachTeam)
    {
        Draw(UniversityToken, () => GameAssets.Get<UniversityMetadatas>().ListMetadatas.Sample() is { } university
            ? UniversityEngine.GetInstance().GetUniversityName(university, null)
            : null);
        Draw(NameToken, () => DataContainer.Instance.GetListLastNames().Sample());
        Draw(BandToken, () => Career.Strings.GetStringArray("stadium_event_concert_bands").Sample());
        // Null when the season isn't a BasketballSeason; both tokens then get an empty word
        // instead of staying unset.
        SportsTeam? other = (season as BasketballSeason)?.ListTeams.FindAll(team => team.id != coachTeam.id).Sample();
        happening.MapTokensAndValues[OtherCityToken] = other?.CityOrName() ?? "";
        happening.MapTokensAndValues[OtherTeamToken] = other?.NameOrCity() ?? "";

        void Draw(string token, Func<string?> draw)
        {
            // The draw runs only if the text holds the token in the same case; a null draw leaves
            // the token without an entry.
            if (happening.Text.Contains(token, StringComparison.Ordinal) && draw() is { } word)
            {
                happening.MapTokensAndValues[token] = word;
            }
        }
    }

    /// <summary>What follows an earlier event goes on with its names.</summary>
    private static void RememberWords(RandomEvent happening, PlayerProfile player)
    {
        // Without a PREVIOUS_EVENT condition this is null, so no saved answer is found and the
        // loop has nothing to copy.
        string? former = happening.ListConditions.Find(condition => condition.Type == ConditionType.PREVIOUS_EVENT)?.StringValue;
        foreach ((string token, string word) in player.ListSavedEventsData.Find(saved => saved.EventId == former)?.Tokens ?? [])
        {
            happening.MapTokensAndValues[token] = word;
        }
    }
}
