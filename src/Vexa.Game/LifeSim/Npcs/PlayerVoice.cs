namespace Vexa.Game.LifeSim;

/// <summary>Fills the names into what a player says, or what is said about him.</summary>
internal static class PlayerVoice
{
    public static string Tell(string text, SportsPlayer player, SportsTeam coachTeam) => Career.Texts.ReplaceAllProceduralText(
        Career.Texts.ReplaceGenderTexts(text.PutName("PLAYER", player.Name.EscapeTags()).PutCoach("COACH", coachTeam), player), '|');

    /// <summary>Nothing when the memory is about a team that has left the league.</summary>
    public static string? TellMemory(BasketballSeason season, SportsTeam coachTeam, SportsPlayer player, NpcMemory memory, string text)
    {
        if (memory.OtherEntityTeamId is { Length: > 0 } teamId)
        {
            if (season.GetTeamById(teamId) is not { } team)
            {
                return null;
            }

            text = text.PutTeam("TEAM", team);
        }

        if (memory.OtherEntityNpcName is { Length: > 0 } friend)
        {
            text = text
                .PutName("RELATION", friend.EscapeTags())
                .Replace("GIRL", memory.OtherEntityNpcGender == Npc.GenderFemale ? "girl" : "guy", StringComparison.Ordinal);
        }

        return Tell(text, player, coachTeam);
    }
}
