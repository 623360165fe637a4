using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// The heading line of a box score: the player, then the four columns that the user has chosen. The rows below give their figures the same
/// <see cref="ColumnWidth"/>.
/// </summary>
public sealed class BoxscoreHeader : Grid
{
    public const double ColumnWidth = 42;
    public const int Columns = 4;

    private readonly TextBlock[] headers = [.. Enumerable.Range(0, Columns).Select(_ => new TextBlock { Classes = { "head", "number" } })];
    private readonly string[] defaults;

    public BoxscoreHeader()
    {
        TranslationService texts = TranslationService.Instance;
        defaults = texts.GetStringArray("box_score_usual_columns");
        ColumnDefinitions = new ColumnDefinitions("*");
        Children.Add(new TextBlock { Text = texts.GetString("box_score_player"), Classes = { "head" }, [AutomationProperties.IsColumnHeaderProperty] = false });
        for (int i = 0; i < Columns; i++)
        {
            ColumnDefinitions.Add(new ColumnDefinition(ColumnWidth, GridUnitType.Pixel));
            SetColumn(headers[i], i + 1);
            Children.Add(headers[i]);
            headers[i].Text = defaults[i];
        }
    }

    public void UpdateUi(GlobalPlayerProfile globalPlayerProfile)
    {
        for (int i = 0; i < Columns; i++)
        {
            headers[i].Text = GetBoxscoreHeader(TranslationService.Instance, globalPlayerProfile, i, defaults[i]);
        }
    }

    /// <summary>The caption of a column; one that the user left alone keeps the usual caption.</summary>
    public static string GetBoxscoreHeader(IStringProvider stringProvider, GlobalPlayerProfile globalPlayerProfile, int index, string defaultValue)
    {
        GlobalPlayerProfile.BoxscoreStat choice = globalPlayerProfile.GetBoxscoreStatByIndex(index);
        return choice == GlobalPlayerProfile.BoxscoreStat.None ? defaultValue : stringProvider.GetStringArray("game_boxscore_columns")[(int)choice - 1];
    }
}
