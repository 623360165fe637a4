namespace Vexa.Game.CareerModes;

/// <summary>One talk of the franchise player with his coach. It may lead to a trade; afterwards the coach has no time for some games.</summary>
public sealed class ManagerTalk(BasketballSeason season, BasketballTeam coachTeam, BasketballPlayer player)
{
    private static ManagerTalkData Texts => GameAssets.Get<ManagerTalkData>();

    private static MyFranchisePlayer Own => MyPlayerEngine.GetInstance().GetPlayer()!;

    private bool IsRookie => player.PlayerLevel == SportsPlayer.PlayerLevelRookie;

    /// <summary>Nobody is traded for a rookie's sake, nor after the deadline.</summary>
    private bool CanBringTrade => season.AreTradesOpen() && !season.IsOffseason && !IsRookie;

    /// <summary>The coach says no to rookies, after the deadline, and to whoever has asked before this season. Otherwise he looks for a club at once.</summary>
    public Exchange AskForTrade()
    {
        Own.IsAskingForATrade = !Own.HasAskedForTrade && CanBringTrade;
        List<string> replies = Own.HasAskedForTrade ? Texts.ListAskTradeRepliesAlreadyTraded
            : IsRookie ? Texts.ListAskTradeRepliesRookie
            : CanBringTrade ? Texts.ListAskTradeReplies
            : Texts.ListRepliesNotThisSeason;
        return End(Tell(Texts.ListAskTradeMessages, player, null), Tell(replies, player, null));
    }

    public Exchange AskToTradeAway(BasketballPlayer teammate) => End(
        Tell(Texts.ListAskTradeAnotherMessages, player, teammate),
        Tell(
            !IsBetterThan(teammate) ? Texts.ListAskTradeAnotherRepliesNegative
                : CanBringTrade ? Texts.ListAskTradeAnotherRepliesPositive
                : Texts.ListRepliesNotThisSeason,
            player,
            teammate));

    /// <summary>For somebody better than the teammate the coach makes his club an offer to keep him.</summary>
    public Exchange AskToRenew(BasketballPlayer teammate)
    {
        PersonaFlavorData flavor = GameAssets.Get<PersonaFlavorData>();
        if (IsBetterThan(teammate))
        {
            coachTeam.OfferExtension(teammate);
            BasketballDataContainer.Instance.SaveSeason(false);
        }

        return End(
            Tell(flavor.ListTeammateContractRenewalMessages, player, teammate),
            Tell(IsBetterThan(teammate) ? flavor.ListTeammateContractRenewalRepliesPositive : flavor.ListTeammateContractRenewalRepliesNegative, player, teammate));
    }

    public Exchange AskFor(BasketballPlayer wanted) => End(
        Tell(Texts.ListAskForAnotherPlayerMessages, wanted, null),
        Tell(CanBringTrade ? Texts.ListAskForAnotherPlayerReplies : Texts.ListRepliesNotThisSeason, player, null));

    /// <summary>Now and then the coach gets whom he was asked for. The player reads of it in the feed, like everybody.</summary>
    public async Task<bool> TryToTradeForRequestedPlayer(BasketballTeam team, BasketballPlayer wanted) =>
        IsTradeGranted() && await TradeWish.BringPlayer(season, coachTeam, player, team, wanted);

    /// <summary>Now and then a teammate leaves whom a better player didn't want beside him.</summary>
    public async Task<bool> TryToTradeAway(BasketballPlayer teammate) => IsBetterThan(teammate) && IsTradeGranted() && await TradeWish.SendAway(season, coachTeam, teammate);

    private bool IsTradeGranted() =>
        CanBringTrade
        && BasketballDataContainer.Instance.GetCurrentGame() is null
        && RandomExtension.RollD100() < Texts.ProbabilityToTradeForAnotherPlayer;

    private bool IsBetterThan(BasketballPlayer teammate) => player.GetPlayerRating() >= teammate.GetPlayerRating();

    private string Tell(List<string> texts, BasketballPlayer subject, BasketballPlayer? teammate)
    {
        string text = ToldTexts.GetInstance().Draw(texts)
            .PutName("PLAYER2", teammate?.Name.EscapeTags())
            .PutName("PLAYER", (subject == player ? player.GetFirstName() : subject.Name).EscapeTags())
            .PutCoach("COACH", coachTeam);
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, player), '|');
    }

    private static Exchange End(string line, string answer)
    {
        Own.DaysUntilNextTalk = FeelingsEngine.GetInstance().FeelingsMetadata.DaysBeforeTalks;
        MyPlayerEngine.GetInstance().SaveFranchisePlayer();
        return new Exchange(line, answer);
    }

    /// <summary>What the player says, and what his coach answers.</summary>
    public sealed record Exchange(string Line, string Answer);
}
