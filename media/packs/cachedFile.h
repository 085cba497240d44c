// Files and folders that take long to make, stored under the digest of the code that makes them. Threads, programs and
// checkouts may share them: one makes a file while the others wait. Nobody waits for a thread of idle priority.
#pragma once

#include <filesystem>
#include <functional>
#include <string>

// `make` creates the file or folder at the path that it is given. Versions that haven't been used for a while are
// deleted.
std::filesystem::path cachedFile(const std::filesystem::path& versions, const std::string& digest,
                                 const std::function<void(const std::filesystem::path&)>& make);
