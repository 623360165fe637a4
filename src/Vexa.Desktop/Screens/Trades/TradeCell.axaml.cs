/*
 * Presents one offer with the calling coach and the players of both sides, and lets it be opened
 * or refused. SetOffer fills the cell once; after that the refuse button switches between refusing
 * and taking it back. The cell keeps no offer and saves nothing: it raises Opened and
 * AnswerChanged, and its listener acts on them.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>Another club's offer: who calls, and on the table below him whom he gives and whom he wants.</summary>
public sealed partial class TradeCell : GameControl
{
    private const double Pale = 0.35;

    public TradeCell()
    {
        InitializeComponent();
        Button.Click += (_, _) => Opened?.Invoke();
        // The assignment yields the new state, so the first click reports true and the next one
        // false.
        RefuseButton.Click += (_, _) => AnswerChanged?.Invoke(IsRefused = !IsRefused);
    }

    public event Action? Opened;

    /// <summary>The coach has refused the offer, or thinks better of it.</summary>
    public event Action<bool>? AnswerChanged;

    private bool IsRefused
    {
        // The button's enabled state is the only place where the refusal is kept, so a refused
        // offer cannot be opened.
        get => !Button.IsEnabled;
        set
        {
            Button.IsEnabled = !value;
            Deal.Opacity = value ? Pale : 1;
            Look.SetIcon(RefuseButton, value ? MaterialIconKind.Undo : MaterialIconKind.Close);
            RefuseButton.Content = GetString(value ? "trade_undo" : "trade_offer_refuse");
            // Borrows the description that SetOffer gave to the main button, so SetOffer must have
            // run before.
            AutomationProperties.SetName(RefuseButton, $"{RefuseButton.Content}: {AutomationProperties.GetName(Button)}");
        }
    }

    public void SetOffer(TradeOffer offer, BasketballTeam coachTeam, BasketballTeam secondTeam)
    {
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(secondTeam));
        ClubEmblem.Team = CoachFace.Team = secondTeam;
        CoachFace.Person = Person.CoachOf(secondTeam);
        CoachName.Text = secondTeam.CoachName;
        OfferPlayer.Text = GetString("trade_offer_card_title", secondTeam.CityOrName());
        List<BasketballPlayer> offered = Find(secondTeam, offer.ListProposingTeamPlayersId), wanted = Find(coachTeam, offer.ListWantedPlayersId);
        // Adds to the rows without emptying them, so a cell is meant for a single offer.
        Offered.Children.AddRange(offered.Select(player => CreateCell(player, secondTeam)));
        Wanted.Children.AddRange(wanted.Select(player => CreateCell(player, coachTeam)));

        string details = GetString("trade_details", secondTeam.CityOrName(), ListNames(offered), ListNames(wanted));
        // One sentence with both clubs' players stands for the whole cell to assistive tools.
        AutomationProperties.SetName(Button, details);
        AutomationProperties.SetName(RefuseButton, $"{GetString("trade_offer_refuse")}: {details}");
    }

    /// <summary>
    /// Ids that the team no longer knows give null, and OfType drops them. Such players are missing
    /// from the rows and from the spoken names alike.
    /// </summary>
    private static List<BasketballPlayer> Find(BasketballTeam team, List<string> ids) => [.. ids.Select(team.GetBasketballPlayerById).OfType<BasketballPlayer>()];

    private static string ListNames(List<BasketballPlayer> players) => string.Join(", ", players.Select(player => player.Name));

    private static TradePlayerCell CreateCell(BasketballPlayer player, BasketballTeam team)
    {
        TradePlayerCell cell = new()
        {
            DataContext = LineupRow.Of(player, team, StatsDisplay.Grades, DataContainer.Instance.GetGlobalPlayerProfile(), isRosterMode: true),
        };
        // The color is that of the player's own club, while the cell around him has the caller's.
        Look.SetTeamColor(cell, TeamUiUtils.GetTeamColor(team));
        return cell;
    }
}
