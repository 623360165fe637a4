/*
 * Stacks three rows of widgets: cards of the coached team's first three players, two tips, and one
 * badge for each rarity. The constructor reaches the sample day before it reads the team, while
 * the tips and badges are built by helpers that need no season.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>Players at a glance, and what they learn.</summary>
public sealed class PlayersPage : UserControl
{
    public PlayersPage()
    {
        SampleSeason.Reach();
        BasketballTeam team = SampleSeason.Coached;
        BasketballPlayer player = team.ListPlayers[0];
        StackPanel cards = new() { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = 16 };
        cards.Children.AddRange(team.ListPlayers.Take(3).Select(other => new PlayerMiniCard(other, team)));
        Content = new StackPanel { Spacing = 16, Margin = new(20), Children = { cards, Panel(Tips), Badges() } };
    }

    /// <summary>
    /// Builds new rows on each read instead of sharing them between pages.
    /// </summary>
    private static List<ListRow> Tips =>
    [
        new AssistantRow("A chair is empty", "Nobody watches the guards of the draft class. A scout would know who can really dribble.", MaterialIconKind.Binoculars) { HasLink = true },
        new AssistantRow("Long faces", "<b>Marangoudis</b> eats alone. A word from you would help more than a trade.", MaterialIconKind.EmoticonSadOutline),
    ];

    private static Border Panel(List<ListRow> rows) => new() { Classes = { "panel", "flush" }, Child = new RowList { ItemsSource = rows } };

    private static StackPanel Badges()
    {
        StackPanel badges = new() { Orientation = Avalonia.Layout.Orientation.Horizontal };
        // The number of a rarity is the index into this list, so the order counts, and a rarity
        // with the value 5 would run past the end.
        BasketballSkill.BadgeType[] types = [BasketballSkill.BadgeType.Fg3, BasketballSkill.BadgeType.Passing, BasketballSkill.BadgeType.Blocks, BasketballSkill.BadgeType.PaintBonus, BasketballSkill.BadgeType.Energy];
        foreach (BasketballSkill.BadgeRarity rarity in Enum.GetValues<BasketballSkill.BadgeRarity>())
        {
            EpicSkillCell cell = new();
            // Only the epic badge is locked, which puts both states side by side.
            cell.SetSkill(new BasketballSkill { Name = $"Badge {rarity}", Type = types[(int)rarity], Rarity = rarity }, isUnlocked: rarity != BasketballSkill.BadgeRarity.Epic);
            badges.Children.Add(cell);
        }

        return badges;
    }
}
