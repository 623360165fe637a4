/*
 * Fills the build menu with what the arena can get now and handles the click on each entry.
 * OnBuildMenuOpening asks ArenaWorks, the engine and the arena what is on offer and at what price,
 * and Offer turns each answer into a button. A handler checks for refusals again or lets the
 * purchase itself fail, since an entry in the menu is no promise. Shops and decorations continue
 * on another screen; extensions, spots and retired numbers are settled here.
 */
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What the coach can have built, and what it costs.</summary>
public sealed partial class StadiumMainScreen
{
    private void OnBuildMenuOpening(object? sender, EventArgs e)
    {
        // Built anew at each opening, because offers and prices depend on the state of the arena.
        BuildMenu.Children.Clear();
        if (Stadium is not { } arena)
        {
            return;
        }

        StadiumEngine engine = StadiumEngine.GetInstance();
        if (ArenaWorks.IsShopOffered(arena))
        {
            // Min throws on an empty list, so IsShopOffered may be true only when there is at
            // least one shop plan.
            double cheapest = ArenaWorks.ListPlans(arena, areDecorations: false).Min(shop => engine.GetShopPrice(arena, shop));
            Offer(GetString("stadium_build_shop", Figures.Till(cheapest)), MaterialIconKind.StorefrontOutline, OnAddShopClick);
        }

        if (ArenaWorks.ListPlans(arena, areDecorations: true).Count > 0)
        {
            Offer(GetString("stadium_build_sight", Figures.Till(engine.GetMonumentPrice(arena))), MaterialIconKind.Lighthouse, OnAddDecorationClick);
        }

        if (ArenaWorks.IsSpotOffered(arena))
        {
            Offer(GetString("stadium_build_spot", Figures.Till(engine.GetShopExtraSpotPrice(arena))), MaterialIconKind.VectorSquarePlus, OnUnlockShopSpotClick);
        }

        if (arena.CanBuildExtension())
        {
            // Size counts from zero while the coach reads levels from one: at Size 0 the arena is
            // level 1, and the entry offers level 2.
            Offer(GetString("stadium_build_level", arena.Size + 2, Figures.Till(arena.GetExtensionPrice())), MaterialIconKind.StadiumOutline, OnUpgradeClick);
        }

        // Offered whenever there is an arena; reasons against it come up at the click.
        Offer(GetString("stadium_build_number", Figures.Till(RetiredNumbers.Price)), MaterialIconKind.FlagVariantOutline, OnRetirePlayerClick);
    }

    private void Offer(string text, MaterialIconKind icon, Action build)
    {
        Button item = new() { Classes = { "menu-item" }, Content = text };
        Look.SetIcon(item, icon);
        item.Click += (_, _) => build();
        BuildMenu.Children.Add(item);
    }

    private void OnAddShopClick()
    {
        // The entry is made only when there is an arena, which is what the null-forgiving mark
        // relies on.
        if (!Refuse(ArenaWorks.RefuseShop(Stadium!)))
        {
            NavigateToScreen<StadiumShopsScreen>();
        }
    }

    private void OnAddDecorationClick()
    {
        if (!Refuse(ArenaWorks.RefuseDecoration(Stadium!)))
        {
            NavigateToScreen<StadiumShopsScreen>(new StadiumShopsArgs(true));
        }
    }

    private async void OnUpgradeClick()
    {
        // The order matters: a refusal comes before the question, and the question before Extend,
        // which does the work. The first step that fails ends it, with nothing after it run.
        if (Stadium is not { } arena || Refuse(ArenaWorks.RefuseChange()) || !await new StadiumUpgradePopup(arena).Show() || !ArenaWorks.Extend(arena))
        {
            return;
        }

        SendEvent("EVENT_STADIUM_BUILD_EXTENSION");
        UpdateUi();
        Celebrate();
        // Here Size is read after the extension, so adding 1 gives the level just reached, the
        // same number the menu offered as Size + 2.
        Toast(GetString("stadium_upgrade_done", arena.Size + 1, Figures.Grouped(arena.GetMaxAttendance())));
        await SaveListStadiumsAsync();
    }

    private async void OnUnlockShopSpotClick()
    {
        Stadium arena = Stadium!;
        StadiumEngine engine = StadiumEngine.GetInstance();
        // Read once before the purchase, so that the question and the analytics name the same
        // amount.
        int price = engine.GetShopExtraSpotPrice(arena);
        ConfirmPopup question = new(
            GetString("stadium_unlock_shop_spot_title"),
            GetString("stadium_unlock_shop_spot_hint", Figures.Till(price)),
            GetString("stadium_upgrade_keep"),
            GetString("stadium_upgrade_price", Figures.Till(price)));
        if (!await question.Show())
        {
            return;
        }

        // The purchase can still fail after the coach agreed; then nothing is counted or saved.
        if (!engine.BuyExtraSpot(arena))
        {
            ToastWithTranslation("stadium_unlock_shop_spot_error");
            return;
        }

        Analytics.OnStadiumMoneySpent(price);
        UpdateUi();
        await SaveListStadiumsAsync();
    }

    private async void OnRetirePlayerClick()
    {
        if (Season is not { } current || Refuse(RetiredNumbers.Refuse(current, Stadium!)))
        {
            return;
        }

        // The picker returns a position, so this same list has to be used for the names, for the
        // retirement and for the message.
        List<RetiredPlayer> candidates = RetiredNumbers.ListCandidates();
        int picked = await new GenericStringPickerPopup().Show(GetString("stadium_retired_pick_title"), candidates.ConvertAll(Describe));
        // A negative position means that nobody was picked.
        if (picked < 0)
        {
            return;
        }

        CareerStepResult result = await RetiredNumbers.Retire(candidates[picked].Id);
        if (result.Failure is { } failure)
        {
            // This skips the sound and the message of success. As the method is async void, no
            // caller can catch it.
            throw failure;
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        Toast(GetString("stadium_retired_pick_success", candidates[picked].Name, candidates[picked].JerseyNumber));
        UpdateUi();
    }

    /// <summary>
    /// The nickname brings its own space in front, so a player without one leaves no gap in the
    /// text.
    /// </summary>
    private string Describe(RetiredPlayer player) => GetString(
        "stadium_retired_candidate",
        player.Name,
        player.Nickname.Length == 0 ? "" : " " + Figures.Nickname(player.Nickname),
        RetiredNumberBanner.GetPosition(player),
        player.JerseyNumber);
}
