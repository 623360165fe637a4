namespace Vexa.Game.League;

/// <summary>Lets a class that somebody has made take the place of the career's next one.</summary>
public static class DraftClassImport
{
    private const int FreshmanAge = 18;

    /// <summary>
    /// Careers whose teams meet others online keep the league's own prospects, and so do most special modes. Universities recruit in summer.
    /// </summary>
    public static bool IsAllowed(Season season) => season.Mode.IsCollege ? season.IsOffseason : !season.Mode.IsSpecial
        && (season.Mode.FollowsOnePlayer || season.GetSeasonConfig() is { IsGodMode: true } or { CanPlayMpMode: false }
            or { IsShortSeason: true } or { AreSkillsForcedEnabled: true } or { Is16TeamsLeague: true });

    /// <summary>Nothing when there is no draft class with players at the address.</summary>
    public static async Task<ImportedDraftClass?> Download(Uri address) =>
        await SharedFiles.Instance.Get<ImportedDraftClass>(address) is { Version: > 0, ListPlayers.Count: > 0 } draftClass ? draftClass : null;

    /// <summary>Stores the class; missing prospects are drawn. A university recruits these players instead of drafting them.</summary>
    public static Task<CareerStepResult> Import(BasketballSeason season, ImportedDraftClass imported) => CareerStep.Run(async () =>
    {
        BasketballDataContainer.Instance.ExpectCurrent(season);
        DataContainer container = DataContainer.Instance;
        List<BasketballPlayer> players = imported.CreatePlayers();
        Logger.Log($"We've loaded {players.Count} players for the custom draft class");
        if (season.Mode.IsCollege)
        {
            foreach (BasketballPlayer player in players)
            {
                player.Age = FreshmanAge;
                player.Gender = season.IsWomenLeague ? SportsPlayer.GenderFemale : SportsPlayer.GenderMale;
            }

            season.GetFreeAgentsTeam().SetListPlayers(players);
            BasketballDataContainer.Instance.SaveSeason(season, false);
        }
        else
        {
            await DraftClass.GenerateDraftClassFromList<BasketballDraftClass>(players, season.IsWomenLeague);
        }

        if (container.GetPlayer() is { HasEverImportedACustomDraft: false } coach)
        {
            coach.HasEverImportedACustomDraft = true;
            container.SavePlayer(coach);
        }

        Career.Analytics.SendEvent("EVENT_IMPORT_DRAFT_SUCCESS");
    });
}
