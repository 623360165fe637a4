/*
 * Turns results against the rival into reputation, money, signings, secrets and taunts, with the
 * progress kept in the coach's profile. StartZuzovaChapter sets up the rival's club,
 * OnRivalryGamePlayed answers each game against it, and OnSeasonFinishedForZuzova moves the
 * chapter on from 6 to 7 and, where the sport has the ten games, to 8. Signing legends needs a
 * career with a season.
 */
namespace Vexa.Game.Narrative;

/// <summary>The rival's club in the hands of the Zuzova family: whoever loses to it makes it stronger.</summary>
public abstract partial class BaseStorylineEngine
{
    public const int ZuzovaChapter = 6;
    public const int ZuzovaSecretsCount = 7;

    private const int PlayoffsReputation = 3;
    private const int MoneyChance = 24;
    private const double MostMoneyForBonus = 300;
    private const int TauntChance = 60;
    private const int SecretChance = 30;
    private const string PlainRivalName = "Doug";
    private const string ZuzovaCoach = "Regina Zuzova";
    private const string SpecialFirstName = "Valentine";
    private const string SpecialName = "Ostravel";
    private const string SpecialNickname = "Four Seconds";
    private const int SpecialAge = 38;
    private const int SpecialDraftYear = 1956;
    private const int SpecialContractYears = 8;
    private const int LegendContractYears = 5;

    public bool HasStartedZuzovaChapter(PlayerProfile player) => player.CurrentChapter >= ZuzovaChapter;

    /// <summary>
    /// The flag silences OnRivalryGamePlayed and keeps OnSeasonFinished from reaching the later
    /// chapters. The chapter itself stays, so HasStartedZuzovaChapter still answers true.
    /// </summary>
    public void DisableRivalry(PlayerProfile player, SportsTeam rivalTeam)
    {
        player.IsZuzovaDisabled = true;
        rivalTeam.CoachName = PlainRivalName;
    }

    /// <summary>
    /// The new coach must be on the bench before the letter goes out, because the letter takes the
    /// rival's name, and its sender when it has none of its own, from CoachName.
    /// </summary>
    public void StartZuzovaChapter(PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam)
    {
        player.StartNewChapter(ZuzovaChapter);
        AddInitialSpecialPlayerToRival(rivalTeam);
        CatchUpWithMoney(coachTeam, rivalTeam);
        SendRivalLetter(StorylineData.ListZuzovaArrivalMessages[0], coachTeam, rivalTeam);
    }

    public void OnRivalryGamePlayed(PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam, bool hasWon, bool isPlayoffs)
    {
        if (player.IsZuzovaDisabled || player.IsZuzovaBeaten)
        {
            return;
        }

        // A win takes 1 off, a lost game adds 1, and a lost playoff game adds 3.
        int reputation = hasWon ? -1 : isPlayoffs ? PlayoffsReputation : 1;
        // The profile hears of wins as well as losses and decides whether the rival grows
        // stronger. It comes before the taunt, which is chosen by the profile's reputation and
        // level.
        if (player.OnZuzovaGamePlayed(reputation, !hasWon, isPlayoffs))
        {
            StrengthenRival(rivalTeam);
        }

        if (hasWon)
        {
            UnlockSecret(player);
        }
        else if (RandomExtension.RollD100() <= TauntChance)
        {
            SendTaunt(player, coachTeam, rivalTeam);
        }
    }

    public void OnSeasonFinishedForZuzova(int currentChapter, PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam)
    {
        // One call makes one step at most: a career in chapter 6 reaches 7 at this season's end,
        // and 8 at the next one at the earliest.
        switch (currentChapter)
        {
            case ZuzovaChapter:
                player.StartNewChapter(ZuzovaChapter + 1);
                SendRivalLetter(StorylineData.ListZuzovaFirstYearMessages[0], coachTeam, rivalTeam);
                break;
            case ZuzovaChapter + 1:
                if (!player.IsZuzovaBeaten)
                {
                    CatchUpWithMoney(coachTeam, rivalTeam);
                }

                // The wins must exceed the limit: with 150 set, 150 wins are too few and 151 are
                // enough. Otherwise the chapter stays at 7 and the question is asked again after
                // the next season.
                if (HasTenGames && (player.IsZuzovaBeaten || coachTeam.RivalryWins > StorylineData.RedezazavaMinRivalWinsToStart))
                {
                    StartRedezazavaChapter(player, coachTeam, rivalTeam);
                }

                break;
            case RedezazavaChapter when !HasTenGames:
                // A career from the days in which every sport promised them.
                player.StartNewChapter(ZuzovaChapter + 1);
                break;
        }
    }

    /// <summary>The great players of former days whom the family may sign; nobody in a sport without them.</summary>
    protected virtual IEnumerable<SportsPlayer> ListLegends() => [];

    /// <summary>The family brings its own coach, and a player whom nobody expected.</summary>
    private void AddInitialSpecialPlayerToRival(SportsTeam rivalTeam)
    {
        // The coach changes even when no legend is free to come with her.
        rivalTeam.CoachName = ZuzovaCoach;
        // The best free legend is signed and then takes on the special identity. His new UniqueId
        // matters beyond the name: FindPlayerForLetters uses it to keep him out of the rival's
        // letters.
        if (GetFreeLegends().MaxBy(legend => legend.GetPlayerRating()) is { } player)
        {
            Legends.Sign(GetSeason(), rivalTeam, player, SpecialContractYears);
            (player.FirstName, player.Name, player.Nickname, player.UniqueId) = (SpecialFirstName, SpecialName, SpecialNickname, SpecialName);
            (player.Age, player.DraftYear) = (SpecialAge, SpecialDraftYear);
        }
    }

    private void AddLegendaryPlayerToRivalTeam(SportsTeam rivalTeam)
    {
        if (GetFreeLegends().Sample() is { } player)
        {
            Legends.Sign(GetSeason(), rivalTeam, player, LegendContractYears);
        }
    }

    private List<SportsPlayer> GetFreeLegends() => Legends.ListFree(GetSeason(), ListLegends());

    /// <summary>
    /// Throws rather than returning null. GetFreeLegends asks for the season first, so even a sport
    /// without legends needs one.
    /// </summary>
    private static Season GetSeason() => Career.Season ?? throw new InvalidOperationException("The career has no season.");

    /// <summary>
    /// Only lifts the rival, never takes from him: 150 against his 120 gives him 30, and 100
    /// against 120 gives 0.
    /// </summary>
    private static void CatchUpWithMoney(SportsTeam coachTeam, SportsTeam rivalTeam) =>
        rivalTeam.AddMoneyBonus(Math.Max(0, coachTeam.TeamMoney - rivalTeam.TeamMoney));

    private static void UnlockSecret(PlayerProfile player)
    {
        // Secrets are numbered 0 to 6. With 0 and 3 unlocked, the draw is among 1, 2, 4, 5 and 6;
        // with all seven unlocked nothing is left to draw.
        List<int> locked = [.. Enumerable.Range(0, ZuzovaSecretsCount).Except(player.ListUnlockedSecrets)];
        if (RandomExtension.RollD100() <= SecretChance && locked.Count > 0)
        {
            player.ListUnlockedSecrets.Add(locked.Sample());
        }
    }

    /// <summary>
    /// Money needs both a roll of 24 or less and a club below 300. At 300 or more it is always the
    /// legend's turn, and that brings nothing when none is free.
    /// </summary>
    private void StrengthenRival(SportsTeam rivalTeam)
    {
        if (RandomExtension.RollD100() <= MoneyChance && rivalTeam.TeamMoney < MostMoneyForBonus)
        {
            rivalTeam.AddMoneyBonus(RivalFirstMoneyBonus);
        }
        else
        {
            AddLegendaryPlayerToRivalTeam(rivalTeam);
        }
    }

    private void SendTaunt(PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam)
    {
        // Reputation must be above the taunt's, while the level may equal it: a taunt with
        // reputation 4 and level 2 fits from reputation 5 at level 2. The order of the list
        // decides between several that fit, and noting the id keeps a taunt from coming twice.
        if (StorylineData.ListZuzovaTauntMessages.Find(taunt =>
            !player.ListReceivedZuzovaMessages.Contains(taunt.Id) && taunt.Reputation < player.ZuzovaReputation && taunt.Level <= player.ZuzovaLevel) is { } taunt)
        {
            SendRivalLetter(rivalTeam.CoachName, taunt.Subject, taunt.Message, coachTeam, rivalTeam);
            player.ListReceivedZuzovaMessages.Add(taunt.Id);
        }
    }
}
