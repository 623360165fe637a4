namespace Vexa.Game.Services;

/// <summary>The cards as they were seen last.</summary>
public sealed partial class StudioCache
{
    public const string PrefsMpCards = "PREFS_MP_CARDS";

    private MpCardsProfile? cardsUserProfile;

    public MpCardsProfile GetCardsUserProfile() =>
        cardsUserProfile ??= DataSaver.Load<MpCardsProfile>(PrefsMpCards, false) ?? new MpCardsProfile { CardCurrency = MpCardsProfile.FirstCurrency };

    public void SetCardsUserProfile(MpCardsProfile profile)
    {
        cardsUserProfile = profile;
        DataSaver.Save(PrefsMpCards, profile, false);
    }

    /// <summary>Nobody sees the cards of another account.</summary>
    public void ForgetCards()
    {
        cardsUserProfile = null;
        DataSaver.Delete(PrefsMpCards, false);
    }

    /// <summary>Puts a card into the box that the studio has just given. Its own id is known with the next download.</summary>
    public AgeOfPlayerCard ReceiveCard(string metadataId)
    {
        MpCardsProfile profile = GetCardsUserProfile();
        AgeOfPlayerCard card = new() { MetadataId = metadataId };
        profile.ListCards.Add(card);
        SetCardsUserProfile(profile);
        return card;
    }
}
