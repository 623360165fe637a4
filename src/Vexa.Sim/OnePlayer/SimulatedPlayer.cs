using Item = Vexa.Game.CareerModes.MyPlayerItem;

namespace Vexa.Sim;

/// <summary>Somebody who lives the career of one player: how often he comes by, how much he trains, and how long he plays.</summary>
/// <param name="temper">What he is like.</param>
/// <param name="position">Drawn by lot when it doesn't matter.</param>
public sealed class SimulatedPlayer(SimulatedPlayer.Temper temper, int? position = null) : ISimulatedCoach
{
    private const int Shooter = 0;
    private const int Worker = 0;
    private const int PoorSeason = 35;

    private double forTraining;
    private int pointsBefore;

    public enum Temper
    {
        /// <summary>Plays every match, takes every reward and lives for his training.</summary>
        Keen,

        /// <summary>Comes by once a week and likes shoes.</summary>
        Average,

        /// <summary>Looks in once a month.</summary>
        Lazy,
    }

    public int DaysBetweenVisits => temper switch { Temper.Keen => 1, Temper.Average => 7, _ => 30 };

    /// <summary>What he puts into training of all that he earns.</summary>
    private double ShareForTraining => temper switch { Temper.Keen => 0.75, Temper.Average => 0.6, _ => 0.1 };

    /// <summary>Who doesn't stop by himself is stopped by the league.</summary>
    private int AgeOfRetirement => temper switch { Temper.Keen => int.MaxValue, Temper.Average => 38, _ => MyFranchisePlayer.LeastRetirementAge };

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    public async Task BeginDay(BasketballSeason season)
    {
        if (Engine.GetPlayer() is null)
        {
            await FranchisePlayerStart.Create(new FranchisePlayerPlan("Jo Ibarra", "Half Past", position ?? RandomExtension.NextInt(0, 4), "") { StartsAtCollege = true });
            FranchisePlayerStart.TellOfCollege(UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas.Sample()!, Shooter, Worker);
        }

        if (Engine.GetPlayer() is { HasPlayedCollegeIntro: false })
        {
            LeaveCollege(season);
        }

        if (season.IsPreseason || season.CurrentDay % DaysBetweenVisits != 0 || Engine.GetPlayer() is not { } own)
        {
            return;
        }

        BasketballPlayer player = Engine.GetPlayerFromSeason(season) ?? throw new InvalidOperationException("The franchise player is gone from the league.");
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        if (!team.HasPlayer(player))
        {
            throw new InvalidOperationException("The franchise player doesn't play for his team.");
        }

        player.UpdateFromFranchisePlayer(own);
        if (own.HasToNegotiateContract)
        {
            Engine.NegotiateContract(isRaise: temper == Temper.Keen);
        }

        if (temper == Temper.Keen)
        {
            await TakeRewards(season, team);
        }

        await LiveMatches.Play(season);
        SignWithSponsor(own, player);
        Train(own, player);
        Shop(season, own);
        pointsBefore = own.FranchisePoints;
    }

    /// <summary>After a poor season he goes where they want him, and after his last one his child goes on.</summary>
    public SeasonChoices? ChooseFuture(BasketballSeason season)
    {
        if (IsRetiring(season))
        {
            return new SeasonChoices(Successor: Successor.Child);
        }

        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        return Engine.GetPlayer() is { } own && season.GetTeamStatsById(profile.TeamId)?.Wins < PoorSeason
            ? new SeasonChoices(season.GetListAvailableTeamsForFranchisePlayer(profile, own).FirstOrDefault())
            : null;
    }

    /// <summary>Asked when a season is complete.</summary>
    public bool IsRetiring(BasketballSeason season)
    {
        if (Engine.GetPlayer() is { } own && Engine.GetPlayerFromSeason(season) is { } player && player.Age >= AgeOfRetirement && own.CanForceRetirement(season, player))
        {
            own.HasForcedRetirement = true;
        }

        return Engine.IsCareerFinished(season);
    }

    /// <summary>The last cup there, and draft night.</summary>
    private static void LeaveCollege(BasketballSeason season)
    {
        MyPlayerCollegeCup cup = WorldCupEngine.GetInstance().OpenWorldCup<MyPlayerCollegeCup>(season);
        cup.StartCup<BasketballGameDay, BasketballGameScore>();
        while (cup.CurrentStep != WorldCupStep.FINISHED)
        {
            cup.PlayDay(season);
        }

        FranchisePlayerStart.EnterDraft(season, season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!, cup);
    }

    private static async Task TakeRewards(BasketballSeason season, BasketballTeam team)
    {
        ChallengesEngine.GetInstance().UpdateChallenges();
        if (DailyBonus.IsOffered(season))
        {
            DailyBonus.Claim(season, team);
        }

        await WaitingRewards.TakeAll();
    }

    /// <summary>The best who wants him.</summary>
    private static void SignWithSponsor(MyFranchisePlayer own, BasketballPlayer player)
    {
        List<MyPlayerSponsor> sponsors = Engine.MyPlayerMetadata.ListSponsors;
        int best = sponsors.FindLastIndex(sponsor => MyPlayerEngine.CheckIfConditionIsUnlocked(own, player, sponsor.UnlockCondition, sponsor.UnlockConditionValue, null));
        if (best > sponsors.FindIndex(sponsor => sponsor.Id == own.SponsorId))
        {
            Engine.SignWithSponsor(sponsors[best]);
        }
    }

    /// <summary>Whatever is cheapest, as long as his purse for it lasts.</summary>
    private void Train(MyFranchisePlayer own, BasketballPlayer player)
    {
        forTraining += ShareForTraining * Math.Max(0, own.FranchisePoints - pointsBefore);
        while (true)
        {
            (int rating, int price) = Enumerable.Range(0, MyFranchisePlayer.RatingsCount)
                .Where(index => own.GetRatingByIndex(index) < own.GetMaxRating())
                .Select(index => (index, own.GetUpgradePrice(index, 1, Engine.MyPlayerMetadata)))
                .DefaultIfEmpty((0, int.MaxValue))
                .MinBy(choice => choice.Item2);
            if (price > forTraining || !Engine.TrainPlayer(rating, 1, player, isFree: false))
            {
                return;
            }

            forTraining -= price;
        }
    }

    /// <summary>The rest buys shoes, the best that he can pay.</summary>
    private void Shop(BasketballSeason season, MyFranchisePlayer own)
    {
        List<Item> others = Engine.MyPlayerMetadata.MyPlayerItems.ListItems.FindAll(item => !Engine.IsOwningItem(item) && item.Rarity > BestRarity(own));
        if (others.FindLast(item => item.GetShoeCurrencyPrice(false) <= own.ShoeCurrency) is { } withCoins)
        {
            Wear(season, withCoins, withShoeCurrency: true);
        }
        else if (others.FindLast(item => item.GetPrice(false) <= own.FranchisePoints - forTraining) is { } withPoints)
        {
            Wear(season, withPoints, withShoeCurrency: false);
        }
    }

    private static Item.ItemRarity? BestRarity(MyFranchisePlayer own) => Engine.GetItemMeta(own.CurrentItemId)?.Rarity ?? (Item.ItemRarity)(-1);

    private static void Wear(BasketballSeason season, Item shoes, bool withShoeCurrency)
    {
        if (Engine.BuyItem(season, shoes, false, withShoeCurrency))
        {
            Engine.EquipItem(season, shoes);
        }
    }
}
