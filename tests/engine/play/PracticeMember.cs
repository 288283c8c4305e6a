/*
 * Gives the nine practice members their abilities. Each nested class at the end only supplies a
 * card number, which must equal one that PracticeSet builds, and the base class hands out the same
 * four abilities for all of them.
 */
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Tests.Engine.Play;

/// <summary>Four abilities each: more HP, stronger arts with another member of the name, a die for the big song, a card for blooming.</summary>
abstract class PracticeMember(string number) : ICardEffect
{
    public string CardNumber => number;

    public IEnumerable<IAbility> GetAbilities(CardInstance self, GameState state)
    {
        // Only the top card of a stack has abilities here; a card in hand, or one lying under a
        // bloomed member, yields nothing.
        if (Effects.HostOf(self, state) is not { } host || host.TopCard != self) yield break;
        yield return new Sturdy(self, host);
        yield return new Duet(self, host);
        yield return new BigSong(self);
        yield return new GrowingUp(self, host);
    }

    sealed class Sturdy(CardInstance source, VeskamemStack host) : HostBonus(source, host)
    {
        /// <summary>
        /// Read anew at each call, so the bonus follows the attachments: three of them give 30.
        /// </summary>
        protected override int Hp => 10 * Host.Attached.Count;
    }

    sealed class Duet(CardInstance source, VeskamemStack host) : HostBonus(source, host)
    {
        protected override int Damage => 10;
        /// <summary>
        /// The name is fixed, so a Bel or Cia also needs an Ari beside her, and an Ari needs a
        /// second one, since the host herself does not count.
        /// </summary>
        protected override bool Applies(GameState state) =>
            Controller.Stage.All().Any(member => member != Host && CardNames.Is(member.TopDefinition, "Ari") && Effects.HasTag(member, "Practice"));
    }

    sealed class BigSong(CardInstance source) : ArtsEffect(source, "Big Song")
    {
        /// <summary>
        /// The upper bound is exclusive, so the die adds 10 to 60. It is rolled with the state's
        /// generator, which keeps a seeded match repeatable.
        /// </summary>
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => damageSoFar + 10 * state.Rng.Next(1, 7);
    }

    sealed class GrowingUp(CardInstance source, VeskamemStack host) : BloomEffect(source, host)
    {
        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }

    sealed class Ari1() : PracticeMember("practice-Ari1");
    sealed class Ari2() : PracticeMember("practice-Ari2");
    sealed class Ari3() : PracticeMember("practice-Ari3");
    sealed class Bel1() : PracticeMember("practice-Bel1");
    sealed class Bel2() : PracticeMember("practice-Bel2");
    sealed class Bel3() : PracticeMember("practice-Bel3");
    sealed class Cia1() : PracticeMember("practice-Cia1");
    sealed class Cia2() : PracticeMember("practice-Cia2");
    sealed class Cia3() : PracticeMember("practice-Cia3");
}
