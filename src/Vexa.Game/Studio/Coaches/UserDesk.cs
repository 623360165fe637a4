/*
 * Describes accounts and changes the few things that a player sets about himself: his wallpaper
 * and who referred him. The player's own description comes from StudioWorld, that of others from
 * Coaches, to which a profile adds the place in the world. Changes are checked in full before the
 * account is touched, so a refusal leaves it as it was. Describe later puts both values into the
 * StudioUser.
 */
namespace Vexa.Game.Studio;

/// <summary>Accounts: whoever plays here, and every other coach by his gamer tag.</summary>
internal sealed class UserDesk : StudioDesk
{
    private const string ProfilePath = "users/profile/";

    public override IReadOnlyList<string> Paths => ["users/login", "users/me", "users/vanity", "users/referral", ProfilePath];

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "users/login" => Name(StudioWorld.Describe(account, request.Visitor), request["gamerTag"]),
        "users/me" => StudioWorld.Describe(account, request.Visitor),
        "users/vanity" => Decorate(request, account),
        "users/referral" => Thank(request, account),
        _ when request.Path.StartsWith(ProfilePath, StringComparison.Ordinal) => FindCoach(request, account),
        _ => throw Unknown(),
    };

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) =>
        (user.VanityBackgroundId, user.ReferrerGamerTag) = (account.Wallpaper, account.ReferrerGamerTag);

    private static StudioUser? FindCoach(StudioRequest request, StudioAccount account)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        // An unknown tag is answered with null, not with a refusal.
        if (coaches.Find(request.GetRest(ProfilePath)) is not { } coach)
        {
            return null;
        }

        StudioUser user = coaches.Describe(coach, account);
        // One more than the number of those rated higher, with the player counted apart because he
        // isn't among the coaches. Equal ratings share a place: for 1400, with one coach at 1500
        // and the player at 1450, it is 1 + 1 + 1 = 3.
        user.WorldwideRank = 1 + coaches.All.Count(other => coaches.GetElo(other, account) > user.Elo) + (account.Ranked.Elo > user.Elo ? 1 : 0);
        return user;
    }

    /// <summary>Hangs another wallpaper into his window.</summary>
    private static MpApiResponse Decorate(StudioRequest request, StudioAccount account)
    {
        int id = request.GetInt("id");
        MpVanityItem? item = GameAssets.Get<MpVanityItems>().GetBackgroundById(id);
        // An id without an item passes only as -1, which stands for no wallpaper; a hidden item is
        // refused like an unknown one.
        if (request["type"] != "background" || (item is null ? id != -1 : item.IsHidden))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        // For -1 there is no item and so no condition to meet.
        if (item?.GetRefusal(StudioWorld.Describe(account, request.Visitor)) is { } reason)
        {
            throw new StudioRefusal(reason);
        }

        account.Wallpaper = id;
        return new MpApiResponse { Success = true };
    }

    /// <summary>Notes who has brought him here. He says it once.</summary>
    private static MpApiResponse Thank(StudioRequest request, StudioAccount account)
    {
        string gamerTag = request["referrerGamerTag"];
        if (account.ReferrerGamerTag is not null || gamerTag.Equals(request.Visitor.Account?.GamerTag, StringComparison.OrdinalIgnoreCase))
        {
            // If no referrer is noted yet, the tag must have been his own. When both are true,
            // "already" is what he hears.
            throw new StudioRefusal(account.ReferrerGamerTag is null ? "settings_referral_use_code_same" : "settings_referral_use_code_already");
        }

        // Keeps the tag as the coach spells it, not as it was typed.
        account.ReferrerGamerTag = Coaches.Of(request.Visitor.Rivals).Get(gamerTag).GamerTag;
        return new MpApiResponse { Success = true };
    }

    /// <summary>A new account has no name at the backend yet when it comes here.</summary>
    private static StudioUser Name(StudioUser user, string gamerTag)
    {
        // Only fills a gap: a name that is already there wins over the one sent with the login.
        user.GamerTag = string.IsNullOrEmpty(user.GamerTag) ? gamerTag : user.GamerTag;
        return user;
    }
}
