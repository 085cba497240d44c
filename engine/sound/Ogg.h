// An ogg file that is decoded piece by piece, forwards.
#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <vector>

class Ogg {
public:
    explicit Ogg(std::span<const char> file);  // the bytes of `file` must outlive this object
    ~Ogg();

    int rate() const;                                // frames a second; 0 if the file can't be played
    bool readMore(std::vector<std::int16_t>& onto);  // appends alternating left and right samples; false at the end
    bool whole() const;                              // the file was read to its end, and nothing was missing

    // The length from the file's last page; 0 if that page is missing.
    static std::int64_t framesOf(std::span<const char> file);

private:
    struct State;
    std::unique_ptr<State> state;
};
