/*
 * Asks for the name of a new guild and hands the cleaned text to the caller through the task that
 * Show returns.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What a new guild is called; nothing when the player thinks better of it.</summary>
public sealed class GuildNamePopup : QuestionPopup<string?>
{
    private const int ShortestName = 2;

    private readonly TextBox name = new() { MaxLength = 30 };

    public GuildNamePopup()
        : base(null)
    {
        Title = GetString("guild_found");
        name.PlaceholderText = GetString("guild_name");
        AutomationProperties.SetName(name, GetString("guild_name"));
        Content = new StackPanel { Spacing = 12, Children = { new TextBlock { Text = GetString("guild_found_text"), Classes = { "body", "second" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap }, name } };
        AddButton(GetString("cancel"));
        AddButton(GetString("guild_found"), OnCreateValidateClick, isMain: true);
    }

    public new Task<string?> Show()
    {
        // The question is asked before the field takes the focus, and the task is returned without
        // being awaited; awaiting it here would put off the focus until the answer was in.
        Task<string?> answer = Ask();
        name.Focus();
        return answer;
    }

    private void OnCreateValidateClick()
    {
        // Measured after cleaning. A shorter name gives no answer, so the caller goes on waiting.
        if (Strings.CleanInput(name.Text ?? "") is { Length: >= ShortestName } clean)
        {
            Answer(clean);
        }
    }
}
