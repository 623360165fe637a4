using Vexa.Desktop.Tests.Gallery;

namespace Vexa.Desktop.Tests;

/// <summary>A coach who is known across the street, and has met some of the others.</summary>
internal static class SampleStreet
{
    private const int PastGames = 5;

    private static BasketballTeam Team => SampleSeason.Coached;

    private static string? Session => PlayfabService.Instance.GetSessionId();

    /// <summary>He has an account, and others know his team.</summary>
    public static INavigationArgs? MoveIn()
    {
        Task.Run(async () =>
        {
            await PlayfabService.Instance.Login();
            ZarnService studio = ZarnService.GetInstance();
            if (studio.GetUserAccount() is not { HasTeam: true })
            {
                await ZarnApi.SaveTeam(Session, JsonConverter.ToJson(Team), 0, 0, "15", Team.coachName);
                OnlineDiary.Open().BookLineup(DataContainer.Instance.DataSaver.GetCurrentGameId()!, DataContainer.Instance.GetPlayer()!.SeasonsCount, BasketballDataContainer.Instance.GetSeason()!.currentDay);
                await LookAround(studio);
            }
        }).Wait();
        return null;
    }

    /// <summary>Somebody whom he has played before.</summary>
    public static INavigationArgs MeetAgain()
    {
        MoveIn();
        return Task.Run(async () =>
        {
            RankedGame game = await FindOpponent();
            for (int i = 0; i < PastGames; i++)
            {
                OnlineDiary.Open().Book(game.Opponent.gamerTag, await Play(game));
            }

            return new OnlineGameArgs(game);
        }).Result;
    }

    public static INavigationArgs FinishGame()
    {
        MoveIn();
        return Task.Run(async () =>
        {
            ZarnUser before = ZarnService.GetInstance().GetUserAccount()!;
            RankedGame game = await FindOpponent();
            OnlineMatch match = await Play(game);
            MpApiResponse answer = (await game.Report(Session, match))!;
            string words = OnlineDiary.Open().Book(game.Opponent.gamerTag, match);
            await LookAround(ZarnService.GetInstance());
            return new OnlineResultArgs(game, match, answer, before, words);
        }).Result;
    }

    private static async Task LookAround(ZarnService studio)
    {
        studio.SaveUserAccount(await ZarnApi.GetUserAccount(Session));
        studio.SaveNeighbours(await ZarnApi.GetLeaderboardData(Session, "elo"));
    }

    private static async Task<RankedGame> FindOpponent() => (RankedGame)(await RankedGame.Find(Session))!;

    private static Task<OnlineMatch> Play(RankedGame game) => OnlineMatch.Play(Team, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!);
}
