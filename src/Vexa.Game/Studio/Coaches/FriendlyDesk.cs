/*
 * Serves matches outside the ranking: one path reports a finished game, the other hands out an
 * opponent together with his team. For a gamer tag Answer tries three sources in turn: the player
 * himself, who then meets his own last lineup, a club of the street leagues, and at last another
 * coach. No result is written to the account here.
 */
namespace Vexa.Game.Studio;

/// <summary>Matches against somebody who is called by his gamer tag. They cost nothing and change nothing.</summary>
internal sealed class FriendlyDesk : StudioDesk
{
    private const string Played = "game/play/unranked/played";
    private const string Play = "game/play/unranked/";

    public override IReadOnlyList<string> Paths => [Play];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        // Must be tested first, as this path also begins with Play: GetRest would otherwise hand
        // on "played" as a gamer tag.
        if (request.Path == Played)
        {
            // Whichever side won, this is true; a tie, such as 80 to 80, gives false.
            return new MpApiResponse { Success = request.GetScore("d") != request.GetScore("v") };
        }

        string gamerTag = request.GetRest(Play);
        if (gamerTag.Equals(request.Visitor.Account!.GamerTag, StringComparison.OrdinalIgnoreCase))
        {
            StudioUser own = StudioWorld.Describe(account, request.Visitor);
            own.TeamAsJson = LineupDesk.FindTeam(account) ?? throw new StudioRefusal("studio_refused_no_lineup");
            return own;
        }

        if (GameAssets.Get<StreetLeagues>().FindClub(gamerTag) is { } club)
        {
            // Nobody coaches it, but it plays in leagues.
            return new StudioUser
            {
                GamerTag = club.Tag,
                HasTeam = true,
                TeamCity = club.City,
                TeamName = club.Name,
                TeamColor = club.Color,
                TeamLogo = club.Logo,
                TeamAsJson = JsonConverter.ToJson(LeagueOffice.CreateTeam(club)),
            };
        }

        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        return coaches.DescribeWithTeam(coaches.Get(gamerTag), account);
    }
}
