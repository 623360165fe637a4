/*
 * Picks at most one button for a letter. Find tests the message's tag against an ordered switch
 * and returns a label key, an icon and a delegate, or null when there is nothing to do. Conditions
 * are judged at two moments: Find looks at the season while the letter is being shown, and the
 * delegates for trades, universities and contracts ask for the state again when clicked, since it
 * can change while the letter lies open. Act receives the screen as its argument, so a
 * LetterAction can be made before anyone decides where it runs.
 */
using System.Globalization;
using Material.Icons;
using static Vexa.Game.Narrative.BasePostmanEngine;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>What the coach can do about a letter: it leads to what the letter speaks of.</summary>
/// <param name="Label">The key of the button's text.</param>
internal sealed record LetterAction(string Label, MaterialIconKind Icon, Action<AbstractPlayerScreen> Act)
{
    /// <summary>Nothing when the letter only wants to be read, or when its place doesn't exist in this career.</summary>
    public static LetterAction? Find(ReceivedLetter letter, BasketballSeason season)
    {
        // TagId means different things by tag: an article, a challenge or a university. It counts
        // as an article only if Career.Articles knows it; otherwise the arms that need an article
        // are skipped.
        string? article = Career.Articles.GetArticleById(letter.Message.TagId) is null ? null : letter.Message.TagId;
        // The order of the arms matters. A guard that fails lets the letter fall on: a
        // PowerRankingsTag without its article passes the general article arm too and ends at
        // FindContract. An arm that matches is final even when it yields null, so a TradesTag in a
        // mode with trades never reaches the article arm. The FreeAgencyTag with a writer must
        // stand before the one that opens the free agents, and the RingsTag with a banner before
        // the plain one.
        return letter.Message.Tag switch
        {
            DraftTag when season.Mode.HasDraft => new("mail_open_draft", MaterialIconKind.ClipboardAccountOutline, screen => screen.OpenDraftScreen()),
            // Whoever has just signed speaks of himself.
            FreeAgencyTag when letter.Writer is not null => null,
            FreeAgencyTag when season.Mode.LeadsTeam => new("free_agents", MaterialIconKind.AccountSearchOutline, screen => screen.NavigateToScreen<LineupScreen>(new LineupArgs { IsFreeAgents = true })),
            PowerRankingsTag when article is not null => Read("mail_open_rankings", article),
            TradesTag when season.Mode.HasTrades => FindTrade(season),
            LegendsContestTag when article is not null => Read("next_step_all_star", article),
            PositionPlayersYearTag when article is not null => Read("mail_open_best_players", article),
            DefensivePlayersYearTag when article is not null => Read("mail_open_best_defenders", article),
            ArenaAwardsTag when article is not null => Read("mail_open_arena_awards", article),
            MinorTeamTag => Open("mail_open_minor_team", MaterialIconKind.SproutOutline, typeof(MinorTeamScreen)),
            ArenaTag => new("mail_open_arena", MaterialIconKind.StadiumOutline, screen => screen.OnStadiumClick()),
            FavoritePlayerTag => Open("mail_open_favorite", MaterialIconKind.StarOutline, typeof(FavoritePlayerScreen)),
            RedezazavaTag => Open("mail_open_redezazava", MaterialIconKind.ChessKnight, typeof(RedezazavaScreen)),
            ScoutsTag => Open("mail_open_scouts", MaterialIconKind.Binoculars, typeof(DraftScoutsScreen)),
            RingsTag when FindBanner(season) is { } banner => banner,
            RingsTag => Open("player_details_rings", MaterialIconKind.Ring, typeof(CollectableRingsScreen)),
            ProdigyTag when season.Mode.HasProdigy => new("mail_open_prodigy", MaterialIconKind.StarShootingOutline, screen => screen.OnProdigyClick()),
            ChallengeTag => FindChallenge(letter.Message.TagId),
            HighSchoolTag => Open("mail_open_high_school", MaterialIconKind.SchoolOutline, typeof(HighSchoolMainScreen)),
            UniversityTag => FindUniversity(letter.Message.TagId) ?? Open("clubhouse_universities", MaterialIconKind.Bank, typeof(UniversitiesListScreen)),
            _ when article is not null => Read("mail_read_article", article),
            _ => FindContract(letter, season),
        };
    }

    /// <summary>
    /// For places that need no arguments; those that do build their own delegate.
    /// </summary>
    private static LetterAction Open(string label, MaterialIconKind icon, Type place) => new(label, icon, screen => screen.NavigateToScreen(place));

    /// <summary>
    /// The id must already have been found among the articles, as the guards in Find make sure.
    /// </summary>
    private static LetterAction Read(string label, string article) =>
        new(label, MaterialIconKind.NewspaperVariantOutline, screen => screen.DisplayArticle(article));

    /// <summary>The university that writes; where the coach's signature is missing, his office there.</summary>
    private static LetterAction? FindUniversity(string? id)
    {
        UniversityEngine engine = UniversityEngine.GetInstance();
        // A missing id, one that is no number and one that belongs to no university all end in
        // null, which Find turns into the list of universities.
        if (!int.TryParse(id, CultureInfo.InvariantCulture, out int universityId) || engine.GetUniversityById(universityId) is not { } university)
        {
            return null;
        }

        return new LetterAction("hub_college", MaterialIconKind.Bank, screen =>
        {
            // Asked at the click, not when the letter is opened. Both must hold for the coach's
            // own page: the engine waits for a budget, and the writer is his present university.
            // Otherwise the page of the university that wrote opens.
            if (engine.IsWaitingForBudget() && engine.GetMyUniversity() == university)
            {
                screen.NavigateToScreen<MyUniversityScreen>();
            }
            else
            {
                screen.NavigateToScreen<UniversityScreen>(new UniversityArgs(universityId));
            }
        });
    }

    /// <summary>As long as it runs, or its reward waits.</summary>
    private static LetterAction? FindChallenge(string? id) => ChallengesEngine.GetInstance().ListChallenges.Find(challenge => challenge.Id == id) is { } proposed
        ? new("nav_tasks", MaterialIconKind.CheckCircleOutline, screen => screen.NavigateToScreen<ChallengesScreen>(new ChallengeArgs(proposed.Id)))
        : null;

    /// <summary>With the ring comes a banner, until it hangs.</summary>
    private static LetterAction? FindBanner(BasketballSeason season) =>
        CareerGates.CanManageStadium(season) && season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is { } team && MonumentBuilder.FindTitleToHang(team) is var (title, section)
            ? new("mail_hang_banner", MaterialIconKind.FlagTriangle, screen => screen.NavigateToScreen<StadiumCreateSouvenirScreen>(new SouvenirCreateArgs(section, title)))
            : null;

    /// <summary>Offers that wait come first. After the deadline there is nothing to do about any of them.</summary>
    private static LetterAction? FindTrade(BasketballSeason season)
    {
        // The button is missing only when there are no offers and trades are closed. Offers that
        // are still listed after closing keep the button with the label "trade_offers", and the
        // click then answers with a toast. With trades open and no offers the label is
        // "mail_open_trades".
        bool hasOffers = ClubTrades.ListPendingOffers(season).Count > 0;
        return !hasOffers && !season.AreTradesOpen()
            ? null
            : new LetterAction(hasOffers ? "trade_offers" : "mail_open_trades", MaterialIconKind.SwapHorizontal, screen =>
            {
                // The season is fetched anew instead of using the one from Find, because trades
                // may have closed since. No season at all counts as closed.
                if (BasketballDataContainer.Instance.GetSeason() is not { } current || !current.AreTradesOpen())
                {
                    screen.ToastWithTranslation("mail_trades_closed");
                    return;
                }

                // Counted again, so the target may differ from the label: if the last offer has
                // gone since the letter was opened, "trade_offers" leads to TradesScreen.
                screen.NavigateToScreen(ClubTrades.ListPendingOffers(current).Count > 0 ? typeof(TradesListScreen) : typeof(TradesScreen));
            });
    }

    /// <summary>Another offer for a player who refused one, or the first for one who asks what becomes of him.</summary>
    private static LetterAction? FindContract(ReceivedLetter letter, BasketballSeason season)
    {
        // The order is needed: the second test binds player and club, which the third uses. A
        // player who is too unhappy gets no button; LetterView.ShowWhyNoContract prints the reason
        // in its place.
        if (!letter.AsksForContract || letter is not { Writer: { } player, Club: { } club } || new ContractTalks(season, club, club, player).IsTooUnhappy)
        {
            return null;
        }

        PostmanMessage message = letter.Message;
        // Money and years are copied from the message in both cases; HasProvidedOverrideValues is
        // what sets a renewed offer apart from a first one. The terms are fixed here, not at the
        // click.
        ContractOfferArgs terms = new(club.Id, player.Id, isFreeAgent: false)
        {
            HasProvidedOverrideValues = message.CanReofferContract,
            Money = message.ContractMoney,
            Years = message.ContractYears,
        };
        return new LetterAction(message.CanReofferContract ? "mail_offer_again" : "mail_offer_contract", MaterialIconKind.FileSign, screen =>
        {
            // Talks are judged again on the current season, so a refusal that arose after opening,
            // or one other than unhappiness, shows as a toast instead of the offer screen. "is var
            // talks" always matches; it only names the object, so that the refusal and
            // WinsUntilTalks come from the same talks. Without a season this check is passed over.
            if (BasketballDataContainer.Instance.GetSeason() is { } current && new ContractTalks(current, club, club, player) is var talks && talks.GetRefusal() is { } refusal)
            {
                screen.Toast(screen.GetString(refusal, player.Name, talks.WinsUntilTalks));
                return;
            }

            screen.NavigateToScreen<ContractOfferScreen>(terms);
        });
    }
}
