/*
 * Handles what the prodigy's two kinds of points buy. Skill points pay for levels in TrainPlayer;
 * prodigy points pay for items, an early refresh of the shop and courses, which give skill points
 * in return. Each purchase returns false and changes nothing when he can't pay, and otherwise
 * takes the points and saves. GenerateShopItems fills the window, either when the time is up or
 * when RefreshShop has been paid.
 */
namespace Vexa.Game.LifeSim;

/// <summary>What a prodigy spends his points on: skills, courses and things to wear.</summary>
public sealed partial class ProdigyEngine
{
    public const int MostWornItems = 2;

    private const int SkillsPerYear = 25;
    private const int ItemsInShop = 4;
    private const double WeekendDiscount = 0.85;

    /// <summary>
    /// 25 at school, 100 in the third university year.
    /// </summary>
    public static int GetMaxSkillLevel(int level) => SkillsPerYear * (level + 1);

    /// <summary>
    /// The curve is read at the level to be reached: going from 24 to 25 costs 1000 times its value
    /// at 0.25, cut to a whole number.
    /// </summary>
    public int GetNextSkillLevelPrice(int currentLevel) => (1000 * ProdigyMetadata.SkillPricesCurve.At((currentLevel + 1) / 100.0)).TruncateToInt();

    /// <summary>Levels that this year doesn't allow cost nothing and aren't learned.</summary>
    public int GetUpgradePrice(ProdigyCharacter character, int skillIndex, int quantity)
    {
        int skill = character.GetSkill(skillIndex);
        // The range holds the levels he leaves behind: from skill 23 at school, an order of 5 is
        // cut to 2, and the steps from 23 and 24 are added up.
        return Enumerable.Range(skill, Math.Clamp(quantity, 0, Math.Max(0, GetMaxSkillLevel(character.Level) - skill))).Sum(GetNextSkillLevelPrice);
    }

    public bool TrainPlayer(ProdigyCharacter character, int skillIndex, int quantity)
    {
        int levels = Math.Min(quantity, GetMaxSkillLevel(character.Level) - character.GetSkill(skillIndex));
        int price = GetUpgradePrice(character, skillIndex, levels);
        // At the limit nothing is left to learn, and a negative order would otherwise lower the
        // skill for free.
        if (levels <= 0 || character.SkillPoints < price)
        {
            return false;
        }

        character.AddSkillPoints(-price);
        character.ImproveSkill(skillIndex, levels);
        SaveProdigy();
        return true;
    }

    /// <summary>None at school, then one more each year.</summary>
    public static bool IsTrainingOpen(ProdigyCharacter character, int index) => index < character.Level;

    /// <summary>A course turns prodigy points into skill points.</summary>
    public bool DoTraining(ProdigyCharacter character, int index)
    {
        // Read before the check, so index must lie within the price list even for a closed course.
        int price = ProdigyMetadata.ListTrainingPrices[index];
        if (!IsTrainingOpen(character, index) || character.ProdigyPoints < price)
        {
            return false;
        }

        character.AddProdigyPoints(-price);
        character.AddSkillPoints(ProdigyMetadata.ListTrainingSkillsPoints[index]);
        SaveProdigy();
        return true;
    }

    public void GenerateShopItemsIfNeeded(ProdigyCharacter character)
    {
        TimeSpan wait = TimeSpan.FromHours(ProdigyMetadata.EquipmentHoursBetweenRefresh);
        // A date further off than one wait means that the clock was ahead when it was set, so the
        // window is filled anew.
        if (Now > character.NextShopRefreshTime || character.NextShopRefreshTime - Now > wait)
        {
            GenerateShopItems(character);
        }
    }

    /// <summary>New things in the window before it is time, for a price.</summary>
    public bool RefreshShop(ProdigyCharacter character)
    {
        if (character.ProdigyPoints < ProdigyMetadata.PriceToRefreshShop)
        {
            return false;
        }

        character.AddProdigyPoints(-ProdigyMetadata.PriceToRefreshShop);
        // This also saves the payment.
        GenerateShopItems(character);
        return true;
    }

    /// <summary>
    /// Filtered from the catalogue, so an item drawn twice shows once.
    /// </summary>
    public List<ProdigyEquipment> GetItemsAvailableInShop(ProdigyCharacter character) =>
        ProdigyMetadata.ListEquipments.FindAll(item => character.ListShopItemsId.Contains(item.Id));

    public bool IsItemDiscounted(ProdigyCharacter character, ProdigyEquipment item) => item.Id == character.DiscountedItemId;

    public int GetItemPrice(ProdigyCharacter character, ProdigyEquipment item)
    {
        int price = ProdigyMetadata.GetPrice(item.Rarity);
        return IsItemDiscounted(character, item) ? (price * WeekendDiscount).TruncateToInt() : price;
    }

    public bool BuyItem(ProdigyCharacter character, ProdigyEquipment item)
    {
        int price = GetItemPrice(character, item);
        // A bought item stays in the window until the next filling, so a second purchase has to be
        // refused here.
        if (character.ProdigyPoints < price || character.ListOwnedItemsId.Contains(item.Id))
        {
            return false;
        }

        character.AddProdigyPoints(-price);
        character.ListOwnedItemsId.Add(item.Id);
        SaveProdigy();
        return true;
    }

    /// <summary>He wears two things at a time, and one of a type.</summary>
    public bool CanEquip(ProdigyCharacter character, ProdigyEquipment item) =>
        character.ListEquippedItems.Count < MostWornItems || character.ListEquippedItems.Exists(id => IsOfType(id, item.Type));

    /// <summary>Takes off what he wears of that type.</summary>
    public void EquipItem(ProdigyCharacter character, ProdigyEquipment item)
    {
        // The limit of two isn't checked here; CanEquip has to be asked before.
        character.ListEquippedItems.RemoveAll(id => IsOfType(id, item.Type));
        character.ListEquippedItems.Add(item.Id);
        SaveProdigy();
    }

    public void TakeOff(ProdigyCharacter character, ProdigyEquipment item)
    {
        character.ListEquippedItems.Remove(item.Id);
        SaveProdigy();
    }

    /// <summary>Something special comes at the weekend.</summary>
    public static bool HasWeekendOffer() => Now.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    /// <summary>Below zero when there is one already.</summary>
    public static TimeSpan GetTimeToNextOffer(ProdigyCharacter character) => character.NextShopRefreshTime - Now;

    /// <summary>
    /// An id that the catalogue doesn't know is of no type.
    /// </summary>
    private bool IsOfType(string id, ProdigyEquipment.EquipmentType type) => ProdigyMetadata.GetEquipmentById(id)?.Type == type;

    private void GenerateShopItems(ProdigyCharacter character)
    {
        character.ListShopItemsId = [.. Enumerable.Range(0, ItemsInShop).Select(_ => DrawItem(ProdigyMetadata.DrawRarity()))];
        if (HasWeekendOffer())
        {
            character.DiscountedItemId = DrawItem(ProdigyEquipment.EquipmentRarity.LEGENDARY);
            character.ListShopItemsId.Add(character.DiscountedItemId);
        }

        // This comes after the weekend offer is added, so an offer he already owns goes too. If
        // nothing is left, one common item fills the window.
        character.ListShopItemsId.RemoveAll(character.ListOwnedItemsId.Contains);
        if (character.ListShopItemsId.Count == 0)
        {
            character.ListShopItemsId.Add(DrawItem(ProdigyEquipment.EquipmentRarity.COMMON));
        }

        character.NextShopRefreshTime = Now.AddHours(ProdigyMetadata.EquipmentHoursBetweenRefresh);
        SaveProdigy();
    }

    /// <summary>
    /// The catalogue needs at least one item of the rarity asked for, or there is no Id to read.
    /// </summary>
    private string DrawItem(ProdigyEquipment.EquipmentRarity rarity) => ProdigyMetadata.ListEquipments.FindAll(item => item.Rarity == rarity).Sample()!.Id;
}
