// An ogg file that is decoded piece by piece, forwards.
#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <vector>

class Ogg {
public:
    explicit Ogg(std::span<const char> file);  // the bytes of `file` must outlive this
    ~Ogg();

    int rate() const;                              // frames a second; 0: nothing that can be played
    bool readOn(std::vector<std::int16_t>& onto);  // left and right in turn; false: there is no more
    bool whole() const;                            // it was read to its end, and nothing was missing

    static std::int64_t framesOf(std::span<const char> file);  // as its last page tells; 0: that page is missing

private:
    struct State;
    std::unique_ptr<State> state;
};
