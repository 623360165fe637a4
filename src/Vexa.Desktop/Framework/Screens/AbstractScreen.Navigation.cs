/*
 * Most ways here end in ScreenManager.LoadScreen with animate on, which covers this screen and
 * keeps it in the stack for the way back. The support mail and the default avatar open no screen.
 */
namespace Vexa.Desktop.Framework;

/// <summary>The ways from one screen to another that many screens share.</summary>
public abstract partial class AbstractScreen
{
    public void NavigateToScreen<TScreen>(INavigationArgs? args = null) where TScreen : AbstractScreen, new() => ScreenManager.LoadScreen<TScreen>(true, args);

    public void NavigateToScreen(Type screen, INavigationArgs? args = null) => ScreenManager.LoadScreen(screen, true, args);

    public void SeePlayerDetails(SportsTeam? team, SportsPlayer? player)
    {
        // Without an id on both sides nothing opens and nobody is told.
        if (team is { Id.Length: > 0 } && player is { Id.Length: > 0 })
        {
            NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(team.Id, player.Id));
        }
    }

    public void DisplayArticle(string articleId) => NavigateToScreen<ArticleScreen>(new ArticleArgs(articleId));

    public void GoToHelpPage(int id) => NavigateToScreen<HelpScreen>(new HelpArgs(id));

    public void GoToHelpPage(string id) => NavigateToScreen<HelpScreen>(new HelpArgs(id));

    /// <summary>Starts a mail to the support that names the player's account.</summary>
    public void OnSupportClick()
    {
        // The subject becomes part of a link's query, where a raw space or "&" would break it.
        // TrimEnd drops the space that remains when the gamer tag is empty.
        string subject = Uri.EscapeDataString($"{GetString("support_mail_subject")} {BackendAccount.Instance.GetGamerTag()}".TrimEnd());
        OpenLink($"mailto:{AppConsts.SupportMail}?subject={subject}");
    }

    public static void SetDefaultAvatarToPlayer(SportsPlayer player, bool isFemale, bool shouldSave, bool shouldClearCache) =>
        DataContainer.Instance.SetDefaultAvatarToPlayer(player, isFemale, shouldSave, shouldClearCache);
}
