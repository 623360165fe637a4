using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Platform.Storage;

namespace Vexa.Desktop.Screens.More;

/// <summary>The game's version, what is new in it, and what holds between it and its player.</summary>
public sealed partial class AboutScreen : AbstractScreen
{
    private const string MetaName = "Rooftop";

    /// <summary>What the makers of fonts, icons and packages want to be said.</summary>
    internal static readonly string Notices = Path.Combine(AppContext.BaseDirectory, "NOTICES.txt");

    public AboutScreen() => InitializeComponent();

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        VersionLabel.Text = GetString("about_version", typeof(AboutScreen).Assembly.GetName().Version?.ToString(3), AppConsts.MetaVersion, MetaName);
        Open("about_news", NewsButton);
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_ABOUT";

    private void Open(string page, Button opener)
    {
        foreach (Button button in new[] { NewsButton, TermsButton, PrivacyButton })
        {
            button.Classes.Set("main", button == opener);
        }

        PageTitle.Text = GetString(page);
        PageText.Markup = GetString($"{page}_text");
        Page.Offset = default;
    }

    private void OnWhatsNewClick(object? sender, RoutedEventArgs e) => Open("about_news", NewsButton);

    private void OnTermsClick(object? sender, RoutedEventArgs e) => Open("about_terms", TermsButton);

    private void OnPrivacyPolicyClick(object? sender, RoutedEventArgs e) => Open("about_privacy", PrivacyButton);

    /// <summary>A long text in English, which the system's own reader shows best.</summary>
    private async void OnLicensesClick(object? sender, RoutedEventArgs e)
    {
        if (TopLevel.GetTopLevel(this) is { } window && !await window.Launcher.LaunchFileInfoAsync(new FileInfo(Notices)))
        {
            Toast(GetString("about_licenses_place", Notices));
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
