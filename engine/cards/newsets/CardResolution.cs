using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;
using VeskaTcg.Engine.Turns;
using static VeskaTcg.Engine.Cards.Effects;

namespace VeskaTcg.Engine.Cards;

/// <summary>A card of the newest sets while its effect resolves, and the steps that the texts of these sets are made of.</summary>
/// <remarks>"You" is the card's owner. A step whose member or card is missing is skipped.</remarks>
abstract class CardResolution(CardInstance source, GameState state)
{
    protected CardInstance Source => source;
    protected GameState State => state;
    protected string? Number => source.Definition.CardNumber;
    protected Player You => source.Owner;
    protected Player Opponent => state.Opponent(You);
    protected IEnumerable<VeskamemStack> YourMembers => You.Stage.All();
    protected IEnumerable<VeskamemStack> OpposingMembers => Opponent.Stage.All();

    protected bool IsYourFirstTurnAsSecond => state.IsFirstTurnOfSecondPlayer(You);

    protected bool YouWereDownedLastTurn => state.WasDownedLastTurn(You);

    protected bool YourOshiIs(string name) => CardNames.Is(You.Oshi, name);

    protected bool YourOshiIsGreenBlueOrYellow => You.Oshi?.Definition.Color is CardColor.Green or CardColor.Blue or CardColor.Yellow;

    /// <summary>An effect can make a member count as a 2nd for a turn.</summary>
    protected BloomLevel LevelOf(VeskamemStack member) =>
        member.TreatedAsSecondBloomUntilTurn >= state.TurnNumber ? BloomLevel.Second : member.TopDefinition.BloomLevel;

    protected bool IsSecond(VeskamemStack member) => LevelOf(member) == BloomLevel.Second;

    protected bool IsNoDebut(VeskamemStack member) => LevelOf(member) != BloomLevel.Debut;

    protected bool IsBuzzOrSecond(VeskamemStack member) => member.TopDefinition.IsBuzz || IsSecond(member);

    /// <summary>An opposing member that counts as every color, or has another color than her oshi.</summary>
    protected bool StandsOut(VeskamemStack opposing) =>
        opposing.HasAllColorsUntilTurn >= state.TurnNumber || opposing.TopDefinition.Color != Opponent.Oshi?.Definition.Color;

    /// <summary>The colorless cheers that the opposing center pays to leave.</summary>
    protected int OpposingBatonPassCost =>
        Opponent.Stage.Center is { } center ? BatonPassAction.ExtraCost(center, state).Count(pip => pip == CardColor.Colorless) : 0;

    protected static bool IsLimitedSupport(CardInstance card) => IsSupport(card) && card.Definition.IsLimited;

    protected static bool IsMascotOrFan(CardInstance card) => IsMascot(card) || IsFan(card);


    protected static bool HasCheer(VeskamemStack member, CardColor color) => CheersOf(member, color) > 0;

    protected static int CheersOf(VeskamemStack member, CardColor color) => member.Attached.Count(card => IsCheerOf(card, color));

    protected static int CheersOf(VeskamemStack member) => member.Attached.Count(IsCheer);

    protected static int CheersOnStage(Player player, CardColor color) => Count.Attached(player, card => IsCheerOf(card, color));

    protected int ArchivedNamed(string name) => You.Archive.Cards.Count(card => CardNames.Is(card, name));

    protected int RestingJustice => YourMembers.Count(member => member.Resting && HasTag(member, "Justice"));

    protected VeskamemStack? Choose(Func<VeskamemStack, bool>? fits = null) => ChooseOwn(You, fits, "Elige tu veskamem");

    protected VeskamemStack? ChooseFrom(IEnumerable<VeskamemStack> pool, string prompt) => VeskamemChoice.PickFor(You, pool, null, prompt);

    protected void Strengthen(VeskamemStack? member, int damage)
    {
        if (member is not null) state.AddArtsBonusUntilEndOfTurn(member, damage);
    }

    protected void StrengthenAll(Func<VeskamemStack, bool> fits, int damage) => Effects.Strengthen(state, YourMembers.Where(fits), damage);

    protected void Hit(VeskamemStack? target, int damage) => SpecialDamage.Deal(state, target, damage, source);

    protected void HitCenterOrCollab(int damage) => Effects.HitCenterOrCollab(state, source, damage);

    /// <summary>So many opposing members count as every color for this turn.</summary>
    protected void PaintOpposing(int count, string prompt = "Elige miembro rival")
    {
        var pool = OpposingMembers.ToList();
        for (; count > 0 && ChooseFrom(pool, prompt) is { } painted; count--)
        {
            painted.HasAllColorsUntilTurn = state.TurnNumber;
            pool.Remove(painted);
        }
    }

    protected void Draw(int count) => Effects.Draw(You, count);

    protected void Search(Func<CardInstance, bool> fits) => SearchDeckToHand(state, You, fits);

    protected void SearchNamed(string name) => Search(card => CardNames.Is(card, name));

    protected void ShuffleDeck() => Shuffle(You.Deck.Cards, state.Rng);

    /// <summary>A die that only the effect looks at.</summary>
    protected bool RollsOdd() => Quiet.Die(state) % 2 == 1;

    /// <summary>A die that is rolled for a member, and that other cards hear of.</summary>
    protected int RollFor(VeskamemStack member)
    {
        var (result, rolled) = CombatEngine.RollDie(state, CardEffectRegistry.Last ?? new(), member);
        state.QueuedEvents.Add(rolled);
        return result;
    }

    protected void TopCheer(VeskamemStack? to)
    {
        if (IsOnStage(to)) SendTopCheerTo(state, You, to);
    }

    protected void ArchiveCheer(VeskamemStack? to)
    {
        if (IsOnStage(to) && Quiet.Take(You.Archive, IsCheer, "Elige un Cheer del Archive") is { } cheer) AttachCheer(state, You, cheer, to!);
    }

    /// <summary>The cheer that has lain in the archive longest goes to a member, without a word.</summary>
    protected void FirstArchivedCheer(Func<VeskamemStack?> chooseMember)
    {
        if (You.Archive.Cards.Find(IsCheer) is { } cheer) Quiet.Attach(cheer, You.Archive, chooseMember());
    }

    protected void Heal(VeskamemStack? member, int amount) => Effects.Heal(state, You, member, amount);

    protected void Charge(int count = 1) => Quiet.Charge(You, count);

    /// <summary>Moves a card and turns it; false when there was none to move.</summary>
    protected static bool Move(CardInstance? card, Zone<CardInstance> from, Zone<CardInstance> to, bool faceUp)
    {
        if (card is null || !from.Remove(card)) return false;
        card.FaceUp = faceUp;
        to.PlaceOnTop(card);
        return true;
    }

    /// <summary>Lets you take a card of the archive to the hand.</summary>
    protected void Retrieve(Func<CardInstance, bool> fits, string prompt) =>
        Quiet.Move(CardChoice.PickOne(You.Archive.Cards, fits, prompt), You.Archive, You.Hand);

    /// <summary>Offers to archive a hand card, which stays as it lies.</summary>
    protected bool MayDiscard(string prompt, Func<CardInstance, bool>? fits = null) =>
        Quiet.Move(CardChoice.PickOptional(You.Hand.Cards, fits, prompt), You.Hand, You.Archive);

    /// <summary>The player takes cards from the veska Power, which is shuffled then.</summary>
    protected void TakePower(int least, int most, string prompt)
    {
        foreach (var card in CardChoice.PickMany(You.VeskaPower.Cards, least, most, null, prompt)) Quiet.Move(card, You.VeskaPower, You.Hand);
        Shuffle(You.VeskaPower.Cards, state.Rng);
    }

    protected void HandCardToPower(string prompt) =>
        Move(CardChoice.PickOne(You.Hand.Cards, null, prompt), You.Hand, You.VeskaPower, faceUp: false);

    /// <summary>Archives cards off the top of one of your piles, face up; they come back in that order.</summary>
    protected List<CardInstance> ArchiveTop(Zone<CardInstance> pile, int count = 1)
    {
        var archived = EffectOperations.LookTop(pile, count);
        foreach (var card in archived)
        {
            card.FaceUp = true;
            You.Archive.PlaceOnTop(card);
        }
        if (pile == You.Deck) You.DeckCardsArchivedThisTurn += archived.Count;
        return archived;
    }

    /// <summary>Offers to archive a certain number of a member's cheers; never fewer.</summary>
    protected bool PaysCheers(VeskamemStack member, int count, string question, string prompt, Func<CardInstance, bool>? fits = null)
    {
        var cheers = member.Attached.FindAll(fits is null ? IsCheer : new(fits));
        if (cheers.Count < count || !CardChoice.Confirm(source, question)) return false;
        var paid = CardChoice.PickMany(cheers, count, count, null, prompt);
        if (paid.Count != count) return false;
        foreach (var cheer in paid)
        {
            if (!member.Attached.Remove(cheer)) continue;
            cheer.FaceUp = true;
            You.Archive.PlaceOnTop(cheer);
        }
        return true;
    }

    /// <summary>The player takes one of the top cards of the deck and puts the others back on top in any order.</summary>
    protected void LookTop(int count)
    {
        var looked = Top(You.Deck, count);
        if (CardChoice.PickOne(looked, null, "Elige una carta para tu mano") is { } taken && Quiet.Move(taken, You.Deck, You.Hand)) looked.Remove(taken);
        foreach (var card in looked) You.Deck.Remove(card);
        PutOnTop(Order(looked, "Ordena desde el tope"));
    }

    /// <summary>The top cards of a pile, the topmost first. They stay where they are.</summary>
    protected static List<CardInstance> Top(Zone<CardInstance> pile, int count) => [.. Enumerable.Reverse(pile.Cards).Take(count)];

    /// <summary>The player picks the cards one after another.</summary>
    protected static List<CardInstance> Order(IEnumerable<CardInstance> cards, string prompt)
    {
        var (left, ordered) = (cards.ToList(), new List<CardInstance>());
        while (CardChoice.PickOne(left, null, prompt) is { } next && left.Remove(next)) ordered.Add(next);
        return ordered;
    }

    /// <summary>Cards that lie nowhere go face down on the deck, the first one topmost.</summary>
    protected void PutOnTop(IReadOnlyList<CardInstance> ordered)
    {
        foreach (var card in ordered.Reverse())
        {
            card.FaceUp = false;
            You.Deck.PlaceOnTop(card);
        }
    }

    /// <summary>Cards that lie nowhere go face down under the deck, the first one lowest.</summary>
    protected void PutUnderDeck(IReadOnlyList<CardInstance> ordered)
    {
        foreach (var card in ordered.Reverse())
        {
            card.FaceUp = false;
            You.Deck.PlaceOnBottom(card);
        }
    }

    /// <summary>Exactly so many hand cards, or the whole hand, go under the deck; the first one picked lies lowest.</summary>
    protected void BottomFromHand(int count, string prompt)
    {
        count = Math.Min(count, You.Hand.Count);
        var chosen = CardChoice.PickMany(You.Hand.Cards, count, count, null, prompt);
        foreach (var card in chosen) You.Hand.Remove(card);
        PutUnderDeck(chosen);
    }

    /// <summary>The top cards of the deck are taken off; the player reveals some of them to the hand and puts the rest under the deck in any order.</summary>
    protected void RevealAndBottom(int count, Func<CardInstance, bool> fits, bool any, string prompt, string orderPrompt)
    {
        var looked = EffectOperations.LookTop(You.Deck, count);
        var chosen = CardChoice.PickMany(looked, 0, any ? looked.Count : 1, fits, prompt);
        CardChoice.Announce(looked, chosen);
        foreach (var card in chosen)
        {
            card.FaceUp = true;
            You.Hand.PlaceOnTop(card);
        }
        PutUnderDeck(Order(looked.Except(chosen), orderPrompt));
    }

    /// <summary>A member found in the deck joins the back; she stays in the deck when the stage is full.</summary>
    protected bool PlaceFrom(Zone<CardInstance> pile, CardInstance? member) =>
        member is not null && PlaceOnStage(state, You, member) && pile.Remove(member);

    protected void ReturnToDeck(VeskamemStack member, IReadOnlyList<CardInstance> ordered) => Effects.ReturnToDeck(state, You, member, ordered);

    protected bool IsOnStage(VeskamemStack? member) => member is not null && YourMembers.Contains(member);

    protected string PerTurn(string key) => CardAbility.PerTurnKey(key, state);
}
