using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Another club's offer: who calls, whom he gives and whom he wants.</summary>
public sealed partial class TradeCell : GameControl
{
    public TradeCell()
    {
        InitializeComponent();
        Button.Click += (_, _) => Opened?.Invoke();
        RefuseButton.Click += (_, _) => Refused?.Invoke();
    }

    public event Action? Opened;

    public event Action? Refused;

    public void SetOffer(TradeOffer offer, BasketballTeam coachTeam, BasketballTeam secondTeam)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(secondTeam));
        ClubEmblem.Team = CoachFace.Team = secondTeam;
        CoachFace.Person = Person.CoachOf(secondTeam);
        CoachName.Text = secondTeam.CoachName;
        OfferPlayer.Text = GetString("trade_offer_card_title", secondTeam.CityOrName());
        List<BasketballPlayer> offered = Find(secondTeam, offer.ListProposingTeamPlayersId), wanted = Find(coachTeam, offer.ListWantedPlayersId);
        Offered.Children.AddRange(offered.Select(player => CreateCell(player, secondTeam)));
        Wanted.Children.AddRange(wanted.Select(player => CreateCell(player, coachTeam)));

        string details = GetString("trade_details", secondTeam.CityOrName(), ListNames(offered), ListNames(wanted));
        AutomationProperties.SetName(Button, details);
        AutomationProperties.SetName(RefuseButton, $"{GetString("trade_offer_refuse")}: {details}");
    }

    private static List<BasketballPlayer> Find(BasketballTeam team, List<string> ids) => [.. ids.Select(team.GetBasketballPlayerById).OfType<BasketballPlayer>()];

    private static string ListNames(List<BasketballPlayer> players) => string.Join(", ", players.Select(player => player.Name));

    private static TradePlayerCell CreateCell(BasketballPlayer player, BasketballTeam team)
    {
        TradePlayerCell cell = new()
        {
            DataContext = LineupRow.Of(player, team, StatsDisplay.Grades, DataContainer.Instance.GetGlobalPlayerProfile(), isRosterMode: true),
        };
        Look.SetTeamColor(cell, TeamUiUtils.GetTeamColor(team));
        return cell;
    }
}
