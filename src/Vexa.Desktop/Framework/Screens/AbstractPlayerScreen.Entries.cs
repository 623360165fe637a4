/*
 * Opens other screens from a career once a check has let the player through. Draft, trades, minor
 * team, stadium and prodigy ask CareerGates, while the shop and the online areas have checks of
 * their own. A missing season either counts as locked, with a toast, or ends the call silently,
 * depending on the method. The shop entries all end in the private OpenShop, and GoToStation and
 * GoToOwnPass in GoToEvents, so a change to either check reaches all its callers.
 */
namespace Vexa.Desktop.Framework;

/// <summary>The doors that are not always open. A closed one says why.</summary>
public abstract partial class AbstractPlayerScreen
{
    private const string Locked = "my_player_feature_locked";

    public void OpenDraftScreen()
    {
        // The gate needs a season, so a missing one is answered here as Locked.
        switch (Season is null ? CareerGates.DraftDoor.Locked : CareerGates.GetDraftDoor(Season))
        {
            case CareerGates.DraftDoor.Locked:
                ToastWithTranslation(Locked);
                break;
            case CareerGates.DraftDoor.Open:
                NavigateToScreen<DraftScreen>();
                break;
            // Before and after the draft the toast is followed by the universities; only Locked
            // leaves the player where he is.
            case CareerGates.DraftDoor.NotOpenYet:
                ToastWithTranslation("draft_not_opened_yet");
                VisitUniversities();
                break;
            case CareerGates.DraftDoor.Over:
                ToastWithTranslation("draft_finished_message");
                VisitUniversities();
                break;
        }
    }

    /// <summary>To the offers that wait for an answer, or else to a trade of the coach's own.</summary>
    public void OpenTrades()
    {
        if (Season is not { } current)
        {
            return;
        }

        // The refusal is itself the translation key of the toast; null lets the call go on.
        if (CareerGates.GetTradesRefusal(current) is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        // This only warns: after the toast the trades open all the same.
        if (!current.AreTradesOpen())
        {
            ToastWithTranslation("settings_god_mode_trade_override");
        }

        NavigateToScreen(ClubTrades.ListPendingOffers(current).Count > 0 ? typeof(TradesListScreen) : typeof(TradesScreen));
    }

    /// <summary>Where the next prospects are while the draft room is closed.</summary>
    private void VisitUniversities() => NavigateToScreen<UniversitiesListScreen>();

    /// <summary>With <paramref name="shouldGoBack"/> the minor team takes this screen's place.</summary>
    public void NavigateToMinorTeam(bool shouldGoBack)
    {
        if (Season is null || !CareerGates.CanManageMinorTeam(Season))
        {
            ToastWithTranslation(Locked);
            return;
        }

        if (shouldGoBack)
        {
            // This screen goes before the next one comes, so the minor team isn't stacked on top
            // of it. The lock is checked earlier, so a refusal leaves the screen in place.
            ScreenManager.GoBack(false);
        }

        NavigateToScreen<MinorTeamScreen>();
    }

    public void OnStadiumClick()
    {
        if (Season is null || !CareerGates.CanManageStadium(Season))
        {
            ToastWithTranslation(Locked);
            return;
        }

        NavigateToScreen<StadiumMainScreen>();
    }

    public void OnProdigyClick()
    {
        if (Season is not { } current || PlayerProfile is not { } profile)
        {
            return;
        }

        switch (CareerGates.GetProdigyDoor(profile, current))
        {
            case CareerGates.ProdigyDoor.Locked:
                ToastWithTranslation(Locked);
                break;
            case CareerGates.ProdigyDoor.NotInFirstDays:
                ToastWithTranslation("prodigy_season_unlock");
                break;
            case CareerGates.ProdigyDoor.ComeBackLater:
                ToastWithTranslation("prodigy_fabulous_comeback_later");
                break;
            case CareerGates.ProdigyDoor.AlreadyPlayed:
                ToastWithTranslation("prodigy_already_played");
                // The lookup gives null when there is no team or no prodigy in it, and that null
                // is passed on.
                SeePlayerDetails(CoachTeam?.ListPlayers.Find(player => player.IsProdigy));
                break;
            case CareerGates.ProdigyDoor.Open:
                // Until the engine has a character, the way leads to its creation.
                NavigateToScreen(ProdigyEngine.GetInstance().GetCharacter() is null ? typeof(ProdigyCreateScreen) : typeof(ProdigyMainScreen));
                break;
        }
    }

    public void OpenShop() => OpenShop(new ShopArgs());

    /// <summary>
    /// The null matters: with the origin alone, the constructor of ShopArgs would take it for a
    /// product id.
    /// </summary>
    public void OpenShop(string origin) => OpenShop(new ShopArgs(null, origin));

    public void OpenShopWithProductId(string productId) => OpenShop(new ShopArgs(productId));

    public void OpenShopWithProductId(string productId, string origin) => OpenShop(new ShopArgs(productId, origin));

    /// <summary>Opens the online event area, after the login when the player has no account yet.</summary>
    public void GoToStation() => GoToEvents<MpStationScreen>(null);

    /// <summary>The pass that the career's own games fill.</summary>
    public void GoToOwnPass() => GoToEvents<BattlePassScreen>(new MpBattlePassArgs(BattlePass.BattlePassType.SOLO));

    private void GoToEvents<TScreen>(INavigationArgs? args) where TScreen : AbstractScreen, new()
    {
        bool isFranchisePlayer = Career.Mode.FollowsOnePlayer;
        // A career that follows one player never reaches CanPlayMp, because the flag is tested
        // first.
        if (Season is not { } current || (!isFranchisePlayer && !CanPlayMp(current, false)))
        {
            return;
        }

        if (StudioCache.GetInstance().GetUserAccount() is not null)
        {
            NavigateToScreen<TScreen>(args);
        }
        else if (!isFranchisePlayer)
        {
            // Only a career that doesn't follow one player gets here without an account.
            GoToMpMode(ScreenManager, current, typeof(MpStationScreen));
        }
    }

    private void OpenShop(ShopArgs args)
    {
        // A refusal ends the call before the shop opens, whatever product or origin was given.
        if (IsRefusedByGame("iap_game_progress_error"))
        {
            return;
        }

        NavigateToScreen<ShopScreen>(args);
    }
}
