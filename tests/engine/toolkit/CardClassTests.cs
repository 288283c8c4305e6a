/*
 * Checks how CardEffectRegistry finds the class that belongs to a card number and when that class
 * yields abilities. The nested classes supply the cards: tSD01_002 serves the number tSD01-002,
 * and its base class decides in which place the card works. Their abilities are inert Notes whose
 * names show where they came from, so tests can compare plain lists of names. Unbuildable shares
 * the assembly and makes a build fail while its static flag is set, so that flag must be cleared
 * again after use.
 */
using System.Reflection;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Toolkit;

public sealed class CardClassTests : EngineTest
{
    readonly Duel duel = new();

    [Theory]
    [InlineData("tSD01-001", false, false, true, false)]
    [InlineData("tSD01-002", true, false, false, false)]
    [InlineData("tSD01-003", false, true, false, false)]
    [InlineData("tSD01-004", false, false, false, true)]
    [InlineData("tSD01-999", false, false, false, false)]     // a card without a class
    public void A_card_works_only_in_its_place(string number, bool onTop, bool attached, bool asOshi, bool inHand)
    {
        var ana = duel.Ana;
        var center = ana.Stage.Center!;
        var card = ana.Owns(new() { CardNumber = number });

        // Owned by Ana but lying in no zone, the card yields nothing.
        Assert.False(Works());
        Assert.Equal(inHand, While(() => ana.Hand.PlaceOnTop(card), () => ana.Hand.Remove(card)));
        Assert.Equal(onTop, While(() => center.Cards.Add(card), () => center.Cards.Remove(card)));
        Assert.False(While(() => center.Cards.Insert(0, card), () => center.Cards.Remove(card)));     // bloomed over
        // Ana's card is attached to Ben's center on purpose: an attachment works on whichever side
        // its host stands.
        Assert.Equal(attached, While(() => duel.Ben.Stage.Center!.Attached.Add(card), () => duel.Ben.Stage.Center!.Attached.Remove(card)));
        // The oshi slot is not left empty afterwards but gets a blank card, which has no class and
        // so adds no abilities.
        Assert.Equal(asOshi, While(() => ana.Oshi = card, () => ana.Oshi = ana.Owns(new())));

        bool Works() => duel.Registry.AbilitiesOf(card, duel.State).Any();

        // The result is read before remove runs, because Works looks at where the card lies at
        // that moment.
        bool While(Action place, Action remove)
        {
            place();
            var works = Works();
            remove();
            return works;
        }
    }

    [Fact]
    public void Abilities_are_looked_for_when_they_are_walked_and_made_anew_each_time()
    {
        var card = duel.Ana.Owns(new() { CardNumber = "tSD01-002" });
        // Asked for while the card is still off the stage. The sequence is lazy, so it sees the
        // bloom that follows; a list built here would stay empty.
        var abilities = duel.Registry.AbilitiesOf(card, duel.State);

        duel.Ana.Stage.Center!.Bloom(card);

        // Each walk creates new ability objects, so nothing may be remembered in an ability's
        // fields from one walk to the next.
        Assert.NotSame(abilities.Single(), abilities.Single());
    }

    [Fact]
    public void A_registry_that_fails_to_build_leaves_the_old_one()
    {
        Unbuildable.Fails = true;
        try
        {
            // ThrowsAny also accepts derived types, since an exception from a constructor that is
            // called through reflection can arrive wrapped in another.
            Assert.ThrowsAny<Exception>(() => CardEffectRegistry.BuildFromAssemblies(Assembly.GetExecutingAssembly()));
        }
        finally
        {
            Unbuildable.Fails = false;
        }

        // Last may be replaced only after a build has succeeded, otherwise a broken card class
        // would take the working registry away.
        Assert.Same(duel.Registry, CardEffectRegistry.Last);
    }

    [Fact]
    public void Abilities_come_from_oshi_members_attachments_and_then_from_what_effects_left_behind()
    {
        var ana = duel.Ana;
        var state = duel.State;
        ana.Oshi = ana.Owns(new() { CardNumber = "tSD01-001" });
        ana.Stage.Center!.Bloom(ana.Owns(new() { CardNumber = "tSD01-002" }));
        ana.Stage.Center.Attach(new() { CardNumber = "tSD01-003" });
        ana.Adds(new() { CardNumber = "tSD01-002" });
        var now = new Note(duel.Ben.Oshi, "this turn");
        state.PersistentTriggers.Add(new Note(duel.Ben.Oshi, "always"));
        // Stored with the previous turn's number, so it must be missing from the result although
        // it is still in the list.
        state.ThisTurnTriggers.Add((new Note(duel.Ben.Oshi, "last turn"), state.TurnNumber - 1));
        state.ThisTurnTriggers.Add((now, state.TurnNumber));

        // The cast also guards the list: an ability that is not a Note would make it throw.
        var names = EffectQuery.GetAllInPlayAbilities(state, duel.Registry).Select(ability => ((Note)ability).Name);

        // Attachments follow their host directly, before the next member. The persistent trigger
        // comes last although it was added first.
        Assert.Equal(["oshi", "member", "attached", "member", "this turn", "always"], names);
    }

    sealed class tSD01_001 : OshiCard
    {
        protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new Note(card, "oshi")];
    }

    sealed class tSD01_002 : MemberCard
    {
        protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Note(card, "member")];
    }

    sealed class tSD01_003 : AttachedCard
    {
        protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Note(card, "attached")];
    }

    /// <summary>
    /// A played card supplies a single activated ability instead of a sequence.
    /// </summary>
    sealed class tSD01_004 : PlayedCard
    {
        protected override IActivatedAbility Ability(CardInstance card) => new Played(card);
    }

    sealed class Played(CardInstance source) : SupportAbility(source)
    {
        public override void Resolve(GameState state) { }
    }

    /// <summary>
    /// Never triggers and does nothing, so it can be listed without changing the game.
    /// </summary>
    sealed class Note(CardInstance source, string name) : CardAbility(source), IAutomaticAbility
    {
        public string Name => name;
        public bool IsTriggeredBy(GameEvent evt, GameState state) => false;
        public void Resolve(GameState state) { }
    }

    /// <summary>
    /// Implements ICardEffect directly and states its own number, so it does not depend on a class
    /// name.
    /// </summary>
    sealed class Unbuildable : ICardEffect
    {
        public Unbuildable()
        {
            if (Fails) throw new InvalidOperationException("A card class is broken.");
        }

        /// <summary>
        /// Static because the registry creates the object itself and the test has no instance to
        /// set it on.
        /// </summary>
        public static bool Fails { get; set; }
        public string CardNumber => "tSD01-005";
        public IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state) => [];
    }
}
