/*
 * Plays fourteen days online for each habit and prints what they brought, converted to a season.
 * Each habit gets a career of its own through OnlineLife, and Play takes it through login, saving
 * the club, the daily games and the rewards of the pass. The local functions Meet, Count and
 * TakePass share the counters and the session of Play. The training points won are read from the
 * club itself, as the difference between start and end.
 */
using System.Globalization;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;
using RewardType = Vexa.Game.Online.BattlePassStep.RewardType;

namespace Vexa.Sim;

/// <summary>
/// Two weeks of online play, to compare what they bring with a season, whose sources without the daily bonus bring some 850 training points.
/// A player needs four real days for one.
/// </summary>
internal static class OnlineFortnight
{
    private const int Days = 14;
    /// <summary>
    /// 14 / 4.0 = 3.5 seasons, so 700 points won are shown as 200 a season.
    /// </summary>
    private const double SeasonsInFortnight = Days / 4.0;

    /// <summary>Ranked, contest and tower games a day. Twenty minutes are enough for some ten.</summary>
    private static readonly (string Name, int Ranked, int Contest, int Tower)[] Habits = [("Now and then", 2, 1, 1), ("Twenty minutes", 5, 2, 3), ("Everything", 10, 2, 5)];

    public static async Task<int> Run()
    {
        foreach (var (name, ranked, contest, tower) in Habits)
        {
            // OnlineLife founds each career with the same seed, so the habits start alike and
            // differ by the games played.
            await OnlineLife.Live(async clock => Console.WriteLine(await Play(clock, name, ranked, contest, tower)));
        }

        return 0;
    }

    private static async Task<string> Play(PassingClock clock, string name, int ranked, int contest, int tower)
    {
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();
        BasketballTeam team = Career.Team as BasketballTeam ?? throw new InvalidOperationException("The career has no club.");
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(team), 0, 0, "15", team.CoachName);
        // The balance before the first day, from which the winnings are reckoned at the end.
        int points = team.TrainingPoints, stars = 0, taken = 0, wins = 0, games = 0;
        // The clock moves on after the day's games and rewards, so each round of the loop has its
        // own date.
        for (int day = 0; day < Days; day++, clock.PassDay())
        {
            await StudioApi.JoinTournament(session, 1);
            for (int i = 0; i < ranked; i++)
            {
                await Meet((await RankedGame.Find(session))!);
            }

            for (int i = 0; i < contest; i++)
            {
                StudioUser opponent = (await StudioApi.PlayContestGame(session))!;
                // The opponent's club arrives as JSON here, while a floor of the tower brings a
                // ready team and its own rules.
                OnlineMatch match = await OnlineMatch.Play(team, JsonConverter.FromJson<BasketballTeam>(opponent.TeamAsJson!)!);
                await StudioApi.OnContestGamePlayed(session, opponent.GamerTag, match);
                Count(match);
            }

            for (int i = 0; i < tower; i++)
            {
                MpTowerTeam floor = (await StudioApi.PlayTowerGame(session))!;
                OnlineMatch match = await OnlineMatch.Play(team, floor.Team!, floor.GetRules());
                await StudioApi.OnTowerGamePlayed(session, match);
                Count(match);
            }

            await TakePass();
        }

        StudioUser user = (await StudioApi.GetUserAccount(session))!;
        int gifts = (await BackendAccount.Instance.LoadPlayerItems())?.Count ?? 0;
        // A net figure: points spent on the way would lower it.
        int won = team.TrainingPoints - points;
        return string.Create(CultureInfo.InvariantCulture,
            $"{name,-15} {wins} of {games} games, rating {user.Elo}, floor {user.TowerLevel}; {taken} steps of the pass, {stars} all-stars, {gifts} gifts; {won} training points, {won / SeasonsInFortnight:0} a season");

        async Task Meet(OnlineGame game)
        {
            // Ranked games follow the rules that came with the opponent, and the result is
            // reported before it is counted.
            OnlineMatch match = await OnlineMatch.Play(team, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!, game.Rules);
            await game.Report(session, match);
            Count(match);
        }

        void Count(OnlineMatch match)
        {
            games++;
            // Whatever isn't won counts only as a game played.
            wins += match.HasWon ? 1 : 0;
        }

        async Task TakePass()
        {
            // The account is fetched after the day's games and put into the cache before the
            // progress of the pass is read.
            StudioCache.GetInstance().SaveUserAccount(await StudioApi.GetUserAccount(session));
            BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadBattlePasses(session))!;
            PassOffice.OpenSeason(PassType.MP, pass.SeasonIndex);
            foreach (BattlePass track in pass.ListBattlePasses)
            {
                BattlePassProgression marks = PassOffice.GetProgression(PassType.MP);
                // The free and the premium track each have their own last claimed level, which is
                // read again on every turn. Taking a step has to raise it in marks, or the same
                // step would be found again; the loop ends when no step is waiting.
                while (track.FindWaiting(track.IsPremium ? marks.LastClaimedPremiumRewardLevel : marks.LastClaimedFreeRewardLevel, PassOffice.GetXp(PassType.MP)) is { } step)
                {
                    PassOffice.Take(PassType.MP, step, track.IsPremium);
                    taken++;
                    stars += step.Type == RewardType.AllStar ? 1 : 0;
                }
            }
        }
    }
}
