/*
 * Plays sounds on mixer channels, and finds their end by counting ticks instead of asking the
 * mixer. `play` shares one State between the returned Voice, a hook in the scope and the callbacks
 * of the ticker. Whatever comes first, a stop, the closing scope or the last tick, clears
 * `playing`, and the others then do nothing.
 */
#include "engine/sound/Sound.h"

#include "engine/sound/Mixer.h"

#include <algorithm>

int Sound::lengthMs() const { return pcm ? int(std::int64_t(pcm->frames()) * 1000 / pcm->rate) : 0; }

std::int64_t Sound::bytes() const {
    return pcm ? std::int64_t(pcm->samples.size() * sizeof pcm->samples[0] + pcm->ogg.size()) : 0;
}

struct Voice::State {
    std::shared_ptr<Channel> channel;  // null: a silent voice
    Fn ended;
    Scope::Hold hold;
    bool playing = true;

    void over() {
        playing = false;
        channel.reset();
        // Also lets go of the scope's hook, which owns this state in turn.
        hold.reset();
    }
    void stop() {
        if (!playing) return;
        if (channel) Mixer::ofDevice().stop(*channel);
        over();
    }
};

namespace {
// Ticks until the last pass ends. At least one, so that `ended` is never called inside `play`.
std::int64_t ticksOf(const Channel& channel) {
    const std::int64_t frames = std::int64_t(channel.pcm->frames() - channel.from) * channel.times;
    const int rate = channel.pcm->rate;
    // Rounds to the nearest tick: half a second at 44100 gives (22050 * 60 + 22050) / 44100 = 30.
    return std::max<std::int64_t>(1, (frames * ticksPerSecond + rate / 2) / rate);
}
}  // namespace

Voice play(Scope& scope, const Sound& sound, PlayOptions options) {
    Voice voice;
    if (scope.closed()) return voice;
    const auto state = voice.state = std::make_shared<Voice::State>();
    if (options.ended) state->ended = scope.guard(std::move(options.ended));
    // The scope keeps the voice alive, until the scope closes or the voice ends.
    state->hold = scope.atClose([state] { state->stop(); });

    const auto& pcm = sound.samples();
    // 400 ms at 44100 is frame 17640. An offset at or behind the end gets no channel, and the
    // voice ends in the next tick.
    const std::size_t from = pcm ? std::size_t(std::max(0, options.startMs)) * std::size_t(pcm->rate) / 1000 : 0;
    std::int64_t ticksLeft = 1;
    if (pcm && from < pcm->frames()) {
        state->channel = std::make_shared<Channel>(Channel{.pcm = pcm,
                                                           .from = from,
                                                           .times = std::max(1, options.times),
                                                           .volume = options.volume,
                                                           .pitch = options.pitch});
        ticksLeft = ticksOf(*state->channel);
        Mixer::ofDevice().add(state->channel);
        // Without a timer, `ended` isn't called. A missing sound doesn't get here, so it ends even
        // if it is endless.
        if (options.times == endless) return voice;
    }

    Ticker& ticker = Ticker::current();
    const auto end = [state] {
        if (!state->playing) return;
        // Comes before `ended`, so that the callback finds the voice no longer playing, and can
        // close the scope without a second stop.
        state->over();
        if (state->ended) state->ended();
    };
    if (ticksLeft == 1)
        ticker.queueArrival(end);
    else
        ticker.every(Ticker::Phase::timer, [=, &ticker, due = ticker.now() + ticksLeft] {
            if (!state->playing) return false;
            // The arrival runs one tick after it is queued, so it is queued a tick early to run at
            // `due`.
            if (ticker.now() < due - 1) return true;
            ticker.queueArrival(end);  // together with the replies and loaded files of the next tick
            return false;
        });
    return voice;
}

void Voice::stop() {
    if (state) state->stop();
}

void Voice::volume(double volume) {
    if (state && state->channel) Mixer::ofDevice().volume(*state->channel, volume);
}

bool Voice::playing() const { return state && state->playing; }

namespace mixer {
void volume(double volume) { Mixer::ofDevice().volume(volume); }
double volume() { return Mixer::ofDevice().volume(); }
void pause() { Mixer::ofDevice().pause(); }
void resume() { Mixer::ofDevice().resume(); }
}  // namespace mixer
