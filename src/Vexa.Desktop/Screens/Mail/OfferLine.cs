/*
 * Builds one wide button for a trade offer, with the other club's emblem and the names on both
 * sides. ListAll is the way in, used by LetterView: while trades are open it makes a line for each
 * pending offer whose proposing team is found, and otherwise gives none.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>A trade offer that a letter speaks of, in one line. It leads to the table where the offer lies.</summary>
public sealed class OfferLine : Button
{
    private const int EmblemSize = 36;

    internal OfferLine(TradeOffer offer, BasketballTeam other, BasketballTeam own, AbstractPlayerScreen screen)
    {
        // Each list of ids must go with the team that holds those players, because ListNames looks
        // them up in that team alone: the proposed ones in other, the wanted ones in own.
        string details = screen.GetString("trade_details", other.CityOrName(), ListNames(other, offer.ListProposingTeamPlayersId), ListNames(own, offer.ListWantedPlayersId));
        (HorizontalAlignment, HorizontalContentAlignment) = (HorizontalAlignment.Stretch, HorizontalAlignment.Left);
        Padding = new Thickness(12, 10);
        Classes.Add("paper");
        Avalonia.Automation.AutomationProperties.SetName(this, details);
        Content = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*"),
            ColumnSpacing = 12,
            Children =
            {
                new Emblem { Team = other, Width = EmblemSize, Height = EmblemSize },
                new TextBlock { Text = details, TextWrapping = TextWrapping.Wrap, VerticalAlignment = VerticalAlignment.Center, [Grid.ColumnProperty] = 1 },
            },
        };
        Click += (_, _) => screen.NavigateToScreen<TradesScreen>(new TradeOfferArgs(offer));
    }

    /// <summary>
    /// Avalonia looks up a control's theme by its own type; without this the line would not get the
    /// look and template of a Button.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Those that the coach can still take up.</summary>
    internal static IEnumerable<OfferLine> ListAll(BasketballSeason season, BasketballTeam own, AbstractPlayerScreen screen) => season.AreTradesOpen()
        ? ClubTrades.ListPendingOffers(season).Select(offer => season.GetTeamById(offer.ProposingTeamId) is { } other ? new OfferLine(offer, other, own, screen) : null).OfType<OfferLine>()
        : [];

    private static string ListNames(BasketballTeam team, List<string> ids) => string.Join(", ", ids.Select(id => team.GetBasketballPlayerById(id)?.Name));
}
