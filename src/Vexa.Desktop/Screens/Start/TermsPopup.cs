/*
 * Asks for consent before a new career is made. The main button leads to OnValidateTermsClick,
 * which goes on only with the box ticked: it closes the popup, stores the consent, adds a save and
 * loads the next screen. The links open the full texts in a second popup, so the tick is not lost
 * while reading.
 */
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Terms and privacy, once, before the first career.</summary>
public sealed class TermsPopup : PrivacyPopup
{
    private const double LongestPage = 420;

    private readonly CheckBox acceptance = new() { Margin = new Avalonia.Thickness(0, 16, 0, 0) };

    public TermsPopup()
    {
        DialogWidth = 560;
        Title = GetString("terms_title");
        acceptance.Content = GetString("terms_accept");
        Content = new StackPanel
        {
            Children =
            {
                new TextBlock { Text = GetString("terms_text").FromHtml(), Classes = { "body", "second" } },
                CreateLinks(),
                acceptance,
            },
        };
        AddButton(GetString("terms_later"));
        AddButton(GetString("terms_done"), () => OnValidateTermsClick().Watch(), isMain: true);
    }

    public async Task OnValidateTermsClick()
    {
        // IsChecked can be null, which counts as not accepted.
        if (acceptance.IsChecked != true)
        {
            ToastWithTranslation("new_game_accept_terms_error");
            // Focus given as if by Tab leads keyboard players straight to the box that is missing.
            acceptance.Focus(NavigationMethod.Tab);
            return;
        }

        // A further call after the popup has closed ends here, so it adds no second save.
        if (!IsOpen)
        {
            return;
        }

        Hide();
        GameSettings settings = await GetGameSettings();
        settings.HasAcceptedTerms = true;
        // Awaited before the save is added, so a failure to store the consent stops the start of
        // the career.
        await SaveGameSettings(settings);
        DataContainer.Instance.AddNewSave();
        ScreenManager.Instance.LoadScreen<LoadingScreen>(true);
    }

    /// <summary>What is accepted can be read before.</summary>
    private StackPanel CreateLinks()
    {
        StackPanel links = new() { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = 8, Margin = new Avalonia.Thickness(0, 6, 0, 0) };
        // The first key names the link, the second the page. OpenPage takes the page's title from
        // that key and its text from the key with "_text" added.
        foreach ((string key, string page) in new[] { ("terms_link", "about_terms"), ("terms_privacy_link", "about_privacy") })
        {
            Button link = new() { Content = GetString(key), Classes = { "link" } };
            link.Click += (_, _) => OpenPage(page);
            links.Children.Add(link);
        }

        return links;
    }

    private void OpenPage(string page)
    {
        GamePopup reader = new()
        {
            DialogWidth = DialogWidth,
            Title = GetString(page),
            Content = new ScrollViewer { MaxHeight = LongestPage, Content = new LinkableText { Markup = GetString($"{page}_text"), Classes = { "body" } } },
        };
        reader.AddButton(GetString("advice_close"), isMain: true);
        reader.Show();
    }
}
