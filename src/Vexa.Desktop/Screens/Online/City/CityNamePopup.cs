/*
 * Asks for a first and a last name, starting from the ones the player has. Saving cleans both
 * fields and answers with a FullName only if both are of a fitting length; otherwise a toast
 * appears and the question stays open. The player himself is not changed here, so the caller has
 * to apply the answer, and null means that there is nothing to apply.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What one of the five is called; nothing when he keeps his name.</summary>
public sealed class CityNamePopup : QuestionPopup<CityNamePopup.FullName?>
{
    private const int ShortestName = 2;
    private const int LongestName = 24;

    private readonly TextBox first;
    private readonly TextBox last;

    public CityNamePopup(MpCityPlayer player)
        : base(null)
    {
        Title = GetString("player_rename_title", player.GetCompleteName());
        (first, last) = (CreateField("city_first_name", player.FirstName), CreateField("city_last_name", player.Name));
        Content = new StackPanel
        {
            Spacing = 6,
            Children =
            {
                new TextBlock { Classes = { "caption" }, Text = GetString("city_first_name") },
                first,
                new TextBlock { Classes = { "caption" }, Text = GetString("city_last_name") },
                last,
            },
        };
        AddButton(GetString("cancel"));
        AddButton(GetString("player_rename_save"), OnValidateEditClick, isMain: true);
    }

    public new Task<FullName?> Show()
    {
        Task<FullName?> answer = Ask();
        // The focus is set after Ask, which puts the question up, and before the answer is awaited
        // by the caller.
        first.Focus();
        return answer;
    }

    /// <summary>
    /// Both ends count: 2 and 24 letters pass, 1 and 25 don't.
    /// </summary>
    private static bool IsName(string text) => text.Length is >= ShortestName and <= LongestName;

    private TextBox CreateField(string label, string name)
    {
        TextBox field = new() { Text = name, MaxLength = LongestName };
        AutomationProperties.SetName(field, GetString(label));
        return field;
    }

    private void OnValidateEditClick()
    {
        // The text is cleaned before it is measured, so the length that counts is the one that
        // gets stored. A null text counts as empty and fails the check.
        FullName name = new(Strings.CleanInput(first.Text ?? ""), Strings.CleanInput(last.Text ?? ""));
        if (IsName(name.First) && IsName(name.Last))
        {
            Answer(name);
        }
        else
        {
            ToastWithTranslation("player_rename_invalid");
        }
    }

    public sealed record FullName(string First, string Last);
}
