namespace Vexa.Game.Sports;

/// <summary>The trades of field sports: a club gives anybody away if only the value is right, and takes any salary.</summary>
public abstract class FieldTrader : ClubTrader
{
    private const double WorthOfNobody = -64.827;

    /// <summary>Carries out a trade that the coach has agreed on and empties both lists. When a player has left his team meanwhile, nothing changes.</summary>
    public static bool ValidateTrade<T>(
        SportsTeam coachTeam, SportsTeam secondTeam, List<T> listCoachTeamSelectedPlayers, List<T> listSecondTeamSelectedPlayers) where T : SportsPlayer
    {
        if (listCoachTeamSelectedPlayers.Except(coachTeam.Players).Any() || listSecondTeamSelectedPlayers.Except(secondTeam.Players).Any())
        {
            return false;
        }

        listCoachTeamSelectedPlayers.ForEach(player => SendWithFans(player, coachTeam, secondTeam));
        listSecondTeamSelectedPlayers.ForEach(player => SendWithFans(player, secondTeam, coachTeam));
        listCoachTeamSelectedPlayers.Clear();
        listSecondTeamSelectedPlayers.Clear();
        return true;
    }

    public override bool IsAccepted(
        SeasonConfig? seasonConfig, IReadOnlyList<SportsPlayer> offered, IReadOnlyList<SportsPlayer> wanted, IReadOnlyCollection<string>? tradeBlock) =>
        offered.Count > 0
        && wanted.Count > 0
        && (Trader.IsClearGain(offered, wanted, tradeBlock)
            || wanted.Sum(player => GetPlayerTradeRating(player, tradeBlock?.Contains(player.Id) == true))
                <= Trader.ListOfferedValues(offered, Trader.CountPlacesFreed(wanted, 0), seasonConfig).Sum());

    /// <summary>What a computer-led club asks for its player.</summary>
    public virtual int GetPlayerTradeRating(SportsPlayer player, bool isOnTradeBlock) =>
        Trader.GetTradeValue(player.GetPlayerRating(), WorthOfNobody, isOnTradeBlock);
}
